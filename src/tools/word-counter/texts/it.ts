import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Contatore di parole – Parole, caratteri e tempo di lettura',
    description: 'Conta parole, caratteri, frasi e paragrafi di un testo e scopri quanto tempo serve per leggerlo.',
    keywords: ['contaparole', 'conteggio caratteri', 'tempo di lettura', 'contatore di frasi'],
  },
} satisfies Texts;
