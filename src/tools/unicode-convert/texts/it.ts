import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Turn text into \\uXXXX escapes and escapes back into text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
  decode: {
    inputLabel: 'Stringa Unicode',
    placeholder: 'Inserisci una stringa Unicode in formato \\u…',
    failure: 'Decodifica non riuscita: la stringa Unicode non è valida',
  },
} satisfies Texts;
