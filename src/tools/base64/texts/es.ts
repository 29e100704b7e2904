import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Codificador y decodificador Base64 – Compatible con Unicode',
    description:
      'Codifica texto en Base64 y decodifícalo, también con emojis y otros caracteres Unicode. Todo se hace en tu dispositivo.',
    keywords: ['codificar Base64', 'decodificar Base64', 'texto a Base64', 'Base64 a texto'],
  },
  decode: {
    inputLabel: 'Cadena Base64',
    placeholder: 'Pega la cadena Base64 que quieres decodificar…',
    failure: 'No se ha podido decodificar: la cadena Base64 no es válida',
  },
} satisfies Texts;
