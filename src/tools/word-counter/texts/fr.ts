import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
  inputLabel: 'Coller ou taper du texte',
  placeholder: 'Saisissez ou collez votre texte ici — les statistiques sont mises à jour en temps réel...',
  figures: {
    chars: 'Caractères',
    charsNoSpace: 'Aucun espace',
    words: 'Mots',
    sentences: 'Phrases',
    paragraphs: 'Paragraphe',
    lines: 'Lignes',
    readingTime: 'Temps de lecture',
  },
} satisfies Texts;
