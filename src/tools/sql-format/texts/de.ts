import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL-Formatierer – lesbare Abfragen',
    description: 'Formatieren Sie SQL-Abfragen passend zu Ihrem Dialekt und mit der gewünschten Einrückung.',
    keywords: ['SQL formatieren', 'SQL-Formatter', 'SQL-Beautifier', 'SQL einrücken'],
  },
  inputLabel: 'SQL-Eingabe',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: 'Sprache',
  indent: 'Einrücken',
  indents: {2: '2 Leerzeichen', 4: '4 Leerzeichen'},
  keywords: 'Schlüsselwörter',
  uppercaseKeywords: 'Schlüsselwörter in Großbuchstaben',
  run: {format: 'SQL formatieren', minify: 'SQL komprimieren'},
  blankInput: 'Geben Sie SQL ein, um es zu formatieren',
  failurePrefix: '',
  unchanged: 'Kein Leerzeichen konnte sicher entfernt werden. Der ursprüngliche SQL-Code wird angezeigt.',
  heading: 'SQL-Resultat',
} satisfies Texts;
