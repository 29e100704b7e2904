import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Documento de identidad en A4',
    description:
      'Alinea las dos caras de un documento, indica su uso en una marca de agua e imprímelo a tamaño real en un A4.',
    keywords: ['DNI o carné', 'identidad', 'A4', 'anverso y reverso', 'fotocopia', 'PDF', 'marca de agua'],
  },
} satisfies Texts;
