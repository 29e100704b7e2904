import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dividir PDF – Extrae páginas e intervalos',
    description:
      'Divide un PDF en páginas sueltas o en intervalos y guarda las partes en un ZIP. El archivo no sale de tu dispositivo.',
    keywords: ['dividir PDF', 'separar PDF', 'extraer páginas de un PDF', 'cortar PDF'],
  },
} satisfies Texts;
