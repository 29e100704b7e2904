import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formatador de SQL – Consultas fáceis de ler',
    description: 'Formate consultas SQL de acordo com o dialeto e com a indentação que preferir.',
    keywords: ['formatador de SQL', 'SQL legível', 'formatar SQL', 'indentar SQL'],
  },
  inputLabel: 'Entrada SQL',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: 'Idioma',
  indent: 'Indentar',
  indents: {2: '2 espaços', 4: '4 espaços'},
  keywords: 'Palavras-chave',
  uppercaseKeywords: 'Palavras-chave em maiúsculas',
  run: {format: 'Formatar SQL', minify: 'Minificar SQL'},
  blankInput: 'Por favor, introduza o SQL a formatar',
  failurePrefix: '',
  unchanged: 'Nenhum espaço em branco pôde ser removido com segurança. Mostra-se o SQL original.',
  heading: 'Resultado SQL',
} satisfies Texts;
