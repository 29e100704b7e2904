const texts = {
  head: {
    title: 'JSON to TypeScript – Generate Interfaces',
    description: 'Generate TypeScript interfaces from a JSON object. Your data stays on your device.',
    keywords: ['JSON to TypeScript', 'TypeScript interface', 'JSON types', 'generate interfaces'],
  },
  rootName: 'Root interface name',
  input: 'Input JSON',
  convert: 'Convert to TypeScript',
  output: 'TypeScript output',
  outputHint: 'TypeScript interfaces will appear here…',
  blank: 'Please enter some JSON',
  invalid: 'Invalid JSON: {reason}',
};

export type Texts = typeof texts;
export default texts;
