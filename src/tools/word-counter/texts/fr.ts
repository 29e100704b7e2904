import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Compteur de mots – Mots, caractères et temps de lecture',
    description:
      'Comptez les mots, les caractères, les phrases et les paragraphes d’un texte, et estimez son temps de lecture.',
    keywords: ['compteur de mots', 'nombre de caractères', 'temps de lecture', 'compteur de phrases'],
  },
  inputLabel: 'Coller ou taper du texte',
  placeholder: 'Saisissez ou collez votre texte ici — les statistiques sont mises à jour en temps réel...',
  figures: {
    chars: 'Caractères',
    charsNoSpace: 'Sans espaces',
    words: 'Mots',
    sentences: 'Phrases',
    paragraphs: 'Paragraphe',
    lines: 'Lignes',
    readingTime: 'Temps de lecture',
  },
} satisfies Texts;
