import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Decodificatore JWT – Header, payload e scadenza',
    description:
      'Leggi header e payload di un JSON Web Token e controlla se è scaduto. Il token resta sul tuo dispositivo.',
    keywords: ['decodificatore JWT', 'JSON Web Token', 'decodificare JWT', 'payload JWT'],
  },
  token: 'Token JWT',
  decode: 'Decodifica JWT',
  empty: 'Incolla un JWT',
  invalid: 'Formato JWT non valido',
  expired: 'Scaduto',
  unexpired: 'Non scaduto',
  unverified: 'La firma non è stata verificata.',
  header: 'Header',
  payload: 'Payload',
  signature: 'Firma',
  privacy: 'La decodifica avviene sul tuo dispositivo. Lo strumento non verifica la firma.',
} satisfies Texts;
