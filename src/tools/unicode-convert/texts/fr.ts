import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Turn text into \\uXXXX escapes and escapes back into text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
  decode: {
    inputLabel: 'Chaîne Unicode',
    placeholder: 'Saisissez une chaîne Unicode au format \\u…',
    failure: 'Échec du décodage : ce n’est pas une chaîne Unicode valide',
  },
} satisfies Texts;
