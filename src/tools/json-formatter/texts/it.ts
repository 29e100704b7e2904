import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore JSON – Formatta, minimizza e convalida',
    description:
      'Formatta, minimizza e convalida dati JSON o convertili in CSV o YAML. Tutto avviene sul tuo dispositivo.',
    keywords: ['formattatore JSON', 'formattare JSON', 'validatore JSON', 'da JSON a CSV', 'da JSON a YAML'],
  },
} satisfies Texts;
