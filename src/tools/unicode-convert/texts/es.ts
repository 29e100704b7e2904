import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Turn text into \\uXXXX escapes and escapes back into text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
  decode: {
    inputLabel: 'Cadena Unicode',
    placeholder: 'Escribe una cadena Unicode con formato \\u…',
    failure: 'No se ha podido decodificar: la cadena Unicode no es válida',
  },
} satisfies Texts;
