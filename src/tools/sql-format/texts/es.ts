import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formateador de SQL – Consultas fáciles de leer',
    description: 'Da formato a tus consultas SQL según su dialecto y con la sangría que prefieras.',
    keywords: ['formateador de SQL', 'embellecer SQL', 'formatear SQL', 'indentar SQL'],
  },
} satisfies Texts;
