const texts = {
  head: {
    title: 'JSON Formatter – Beautify, Minify, and Validate',
    description: 'Format, minify, and validate JSON, or convert it to CSV or YAML. Everything runs on your device.',
    keywords: ['JSON formatter', 'JSON beautifier', 'JSON validator', 'JSON to CSV', 'JSON to YAML'],
  },
  modeCaption: 'Output format',
  modes: {
    pretty: {
      label: 'Format',
      description: 'With indentation',
      run: 'Format JSON',
    },
    minify: {
      label: 'Minify',
      description: 'Remove whitespace',
      run: 'Minify JSON',
    },
    csv: {
      label: 'To CSV',
      description: 'Array to table',
      run: 'Convert to CSV',
    },
    yaml: {
      label: 'To YAML',
      description: 'YAML format',
      run: 'Convert to YAML',
    },
  },
  inputLabel: 'Input JSON',
  loadSample: 'Load Example',
  blankInput: 'Please enter some JSON',
  syntaxErrorPrefix: 'JSON syntax error: ',
  heading: 'Output',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'CSV conversion can’t make a row of null. Remove the null elements from the array.',
  },
};

export type Texts = typeof texts;
export default texts;
