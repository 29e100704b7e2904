/**
 * English wording for the text forms' limits; its keys bind the translations.
 */
const texts = {
  cutAtLimit: 'This field takes up to {limit} characters. Anything beyond that is left out.',
  tooDeep: 'The data is nested too deeply',
  tooLong: 'The result would be too large',
};

export type Texts = typeof texts;
export default texts;
