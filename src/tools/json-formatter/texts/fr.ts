import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mise en forme JSON – Indenter, minifier et valider',
    description:
      'Mettez en forme, minifiez et validez du JSON, ou convertissez-le en CSV ou en YAML. Tout se passe sur votre appareil.',
    keywords: ['formater du JSON', 'indenter du JSON', 'validateur JSON', 'JSON en CSV', 'JSON en YAML'],
  },
} satisfies Texts;
