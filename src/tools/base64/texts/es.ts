import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador y decodificador Base64 – Compatible con Unicode',
    description:
      'Codifica texto en Base64 y decodifícalo, también con emojis y otros caracteres Unicode. Todo se hace en tu dispositivo.',
    keywords: ['codificar Base64', 'decodificar Base64', 'texto a Base64', 'Base64 a texto'],
  },
  encode: {
    label: 'Codificar',
    inputLabel: 'Texto de entrada',
    placeholder: 'Escribe el texto que quieres codificar…',
    heading: 'Resultado codificado',
    failure: 'No se ha podido codificar',
  },
  decode: {
    label: 'Decodificar',
    inputLabel: 'Cadena Base64',
    placeholder: 'Pega la cadena Base64 que quieres decodificar…',
    heading: 'Resultado decodificado',
    failure: 'No se ha podido decodificar: la cadena Base64 no es válida',
  },
} satisfies Texts;
