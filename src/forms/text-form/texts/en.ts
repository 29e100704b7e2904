const texts = {
  cutAtLimit: 'Only the first {limit} characters were kept.',
  tooDeep: 'The data is nested too deeply',
  tooLong: 'The result would be too large',
};

export type Texts = typeof texts;
export default texts;
