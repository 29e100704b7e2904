import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formateador de SQL – Consultas fáciles de leer',
    description: 'Da formato a tus consultas SQL según su dialecto y con la sangría que prefieras.',
    keywords: ['formateador de SQL', 'embellecer SQL', 'formatear SQL', 'indentar SQL'],
  },
  inputLabel: 'Entrada SQL',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: 'Idioma',
  indent: 'Punto de sangría',
  indents: {2: '2 espacios', 4: '4 espacios'},
  keywords: 'Palabras clave',
  uppercaseKeywords: 'Palabras clave en mayúsculas',
  run: {format: 'Formatear SQL', minify: 'Minificar SQL'},
  blankInput: 'Introduzca SQL para formatear',
  failurePrefix: '',
  unchanged: 'No se pudo eliminar ningún espacio en blanco de forma segura. Se muestra el SQL original.',
  heading: 'Resultado SQL',
} satisfies Texts;
