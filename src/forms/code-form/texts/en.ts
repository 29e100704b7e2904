/** What the formatters for SQL, scripts and style sheets all say. */
const texts = {
  modes: {format: 'Format', minify: 'Minify'},
  tooLong: 'Input too long — max 200,000 characters',
  failed: 'Processing failed — check your input',
};

export type Texts = typeof texts;
export default texts;
