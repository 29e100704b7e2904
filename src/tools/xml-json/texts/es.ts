import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de XML y JSON – En ambos sentidos',
    description: 'Convierte XML a JSON y JSON a XML, atributos incluidos. Los datos no salen de tu dispositivo.',
    keywords: ['XML a JSON', 'JSON a XML', 'conversor de XML', 'atributos XML'],
  },
  input: 'Entrada {format}',
  convert: 'Convertir',
  output: 'Salida {format}',
  failed: 'Error de conversión: {reason}',
  checkInput: 'Revisa lo que has escrito',
} satisfies Texts;
