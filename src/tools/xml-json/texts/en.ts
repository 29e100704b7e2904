const texts = {
  head: {
    title: 'XML-JSON Converter – XML to JSON and Back',
    description: 'Convert XML to JSON and JSON to XML, attributes included. Your data stays on your device.',
    keywords: ['XML to JSON', 'JSON to XML', 'XML converter', 'XML attributes'],
  },
  input: 'Input {format}',
  convert: 'Convert',
  output: '{format} output',
  failed: 'Conversion failed: {reason}',
  checkInput: 'Please check your input',
};

export type Texts = typeof texts;
export default texts;
