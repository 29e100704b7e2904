import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore SQL – Query più leggibili',
    description: 'Formatta le query SQL secondo il tuo dialetto, con l’indentazione che preferisci.',
    keywords: ['formattatore SQL', 'formattare SQL', 'indentare SQL', 'query SQL leggibili'],
  },
  inputLabel: 'Inserisci SQL',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: 'Lingua',
  indent: 'Indentazione',
  indents: {2: '2 spazi', 4: '4 spazi'},
  keywords: 'Parole chiave',
  uppercaseKeywords: 'Parole chiave in maiuscolo',
  run: {format: 'Formattare SQL', minify: 'Minificare SQL'},
  blankInput: 'Inserisci SQL da formattare',
  failurePrefix: '',
  unchanged: 'Non è stato possibile rimuovere spazi vuoti in modo sicuro. Il SQL originale viene mostrato.',
  heading: 'Risultato SQL',
} satisfies Texts;
