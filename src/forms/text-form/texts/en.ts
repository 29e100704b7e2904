const texts = {
  cutAtLimit: 'Only the first {limit} characters were kept.',
  tooDeep: 'The data is nested too deeply',
  tooLong: 'The result would be too large',
  staysOnDevice: 'Processed entirely in your browser — your text never leaves your device',
};

export type Texts = typeof texts;
export default texts;
