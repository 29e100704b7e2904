import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Decodificador JWT – Cabecera, carga útil y caducidad',
    description:
      'Lee la cabecera y la carga útil de un JSON Web Token y mira si ha caducado. El token no sale de tu dispositivo.',
    keywords: ['decodificador JWT', 'JSON Web Token', 'decodificar JWT', 'payload de JWT'],
  },
} satisfies Texts;
