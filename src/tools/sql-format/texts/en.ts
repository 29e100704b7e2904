const texts = {
  head: {
    title: 'SQL Formatter – Readable Queries',
    description: 'Format SQL queries for your dialect with the indentation you prefer.',
    keywords: ['SQL formatter', 'SQL beautifier', 'format SQL', 'SQL indent'],
  },
  inputLabel: 'Input SQL',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: 'Language',
  indent: 'Indent',
  indents: {2: '2 spaces', 4: '4 spaces'},
  keywords: 'Keywords',
  uppercaseKeywords: 'Uppercase keywords',
  run: {format: 'Format SQL', minify: 'Minify SQL'},
  blankInput: 'Please enter SQL to format',
  failurePrefix: '',
  unchanged: 'No whitespace could be safely removed. The original SQL is shown.',
  heading: 'SQL result',
};

export type Texts = typeof texts;
export default texts;
