import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT-Dekodierer – Header, Payload und Ablaufstatus',
    description:
      'Lesen Sie Header und Payload eines JSON Web Tokens und sehen Sie, ob es abgelaufen ist. Das Token bleibt auf Ihrem Gerät.',
    keywords: ['JWT dekodieren', 'JWT lesen', 'JSON Web Token', 'JWT-Payload'],
  },
  token: 'JWT-Token',
  decode: 'JWT decodieren',
  empty: 'Ein JWT einfügen',
  invalid: 'Ungültiger JWT-Format',
  expired: 'Abgelaufen',
  unexpired: 'Nicht abgelaufen',
  unverified: 'Die Signatur wurde nicht überprüft.',
  header: 'Header',
  payload: 'Payload',
  signature: 'Signature',
  privacy: 'Die Dekodierung erfolgt auf Ihrem Gerät. Das Tool überprüft die Signatur nicht.',
} satisfies Texts;
