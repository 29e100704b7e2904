import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mise en forme SQL – Des requêtes lisibles',
    description: 'Mettez en forme vos requêtes SQL selon votre dialecte, avec l’indentation que vous préférez.',
    keywords: ['formateur SQL', 'formater du SQL', 'indenter du SQL', 'requête SQL lisible'],
  },
  inputLabel: 'Entrée SQL',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: 'Langue',
  indent: 'Indentation',
  indents: {2: '2 espaces', 4: '4 espaces'},
  keywords: 'Mots-clés',
  uppercaseKeywords: 'Mots-clés en majuscules',
  run: {format: 'Formater SQL', minify: 'Minifier SQL'},
  blankInput: 'Veuillez entrer du SQL à formater',
  failurePrefix: '',
  unchanged: "Aucun espace n'a pu être enlevé de manière sécurisée. Le SQL d'origine est affiché.",
  heading: 'Résultat SQL',
} satisfies Texts;
