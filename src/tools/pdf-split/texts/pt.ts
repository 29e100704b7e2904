import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dividir PDF – Extrair páginas e intervalos',
    description:
      'Divida um PDF em páginas individuais ou em intervalos e guarde as partes num ZIP. O ficheiro não sai do seu dispositivo.',
    keywords: ['dividir PDF', 'separar PDF', 'extrair páginas de um PDF', 'cortar PDF'],
  },
} satisfies Texts;
