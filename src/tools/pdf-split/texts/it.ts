import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dividi PDF – Estrai pagine e intervalli',
    description:
      'Dividi un PDF in singole pagine o intervalli di pagine e salva tutto in uno ZIP. Il file resta sul tuo dispositivo.',
    keywords: ['dividere PDF', 'separare PDF', 'estrarre pagine PDF', 'suddividere PDF'],
  },
} satisfies Texts;
