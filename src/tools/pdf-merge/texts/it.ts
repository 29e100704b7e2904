import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unisci PDF – Più file in un solo documento',
    description: 'Metti in ordine i file PDF e uniscili in un solo documento. I file restano sul tuo dispositivo.',
    keywords: ['unire PDF', 'combinare PDF', 'unione di PDF', 'accorpare file PDF'],
  },
} satisfies Texts;
