const texts = {
  head: {
    title: 'SQL Formatter – Readable Queries',
    description: 'Format SQL queries for your dialect with the indentation you prefer.',
    keywords: ['SQL formatter', 'SQL beautifier', 'format SQL', 'SQL indent'],
  },
};

export type Texts = typeof texts;
export default texts;
