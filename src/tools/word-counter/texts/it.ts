import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Contatore di parole – Parole, caratteri e tempo di lettura',
    description: 'Conta parole, caratteri, frasi e paragrafi di un testo e scopri quanto tempo serve per leggerlo.',
    keywords: ['contaparole', 'conteggio caratteri', 'tempo di lettura', 'contatore di frasi'],
  },
  inputLabel: 'Incolla o scrivi testo',
  placeholder: 'Inserisci o incolla il tuo testo qui — le statistiche si aggiornano in tempo reale...',
  figures: {
    chars: 'Caratteri',
    charsNoSpace: 'Senza spazi',
    words: 'Parole',
    sentences: 'Frasi',
    paragraphs: 'Paragrafi',
    lines: 'Righe',
    readingTime: 'Tempo di lettura',
  },
} satisfies Texts;
