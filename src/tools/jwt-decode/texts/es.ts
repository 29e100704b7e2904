import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Decodificador JWT – Cabecera, carga útil y caducidad',
    description:
      'Lee la cabecera y la carga útil de un JSON Web Token y mira si ha caducado. El token no sale de tu dispositivo.',
    keywords: ['decodificador JWT', 'JSON Web Token', 'decodificar JWT', 'payload de JWT'],
  },
  token: 'Token JWT',
  decode: 'Decodificar JWT',
  empty: 'Pega un JWT',
  invalid: 'Formato de JWT no válido',
  expired: 'Caducado',
  unexpired: 'No ha caducado',
  unverified: 'La firma no se ha verificado.',
  header: 'Cabecera',
  payload: 'Carga útil',
  signature: 'Firma',
  privacy: 'La decodificación se hace en tu dispositivo. La herramienta no verifica la firma.',
} satisfies Texts;
