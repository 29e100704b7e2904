import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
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
