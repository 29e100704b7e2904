import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Turn text into \\uXXXX escapes and escapes back into text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
  decode: {
    inputLabel: 'Cadeia Unicode',
    placeholder: 'Introduza uma cadeia Unicode no formato \\u…',
    failure: 'Não foi possível descodificar: a cadeia Unicode não é válida',
  },
} satisfies Texts;
