import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Décodeur JWT – En-tête, charge utile et expiration',
    description:
      'Lisez l’en-tête et la charge utile d’un JSON Web Token et voyez s’il a expiré. Le jeton reste sur votre appareil.',
    keywords: ['décodeur JWT', 'JSON Web Token', 'décoder un jeton JWT', 'payload JWT'],
  },
  token: 'Jeton JWT',
  decode: 'Décoder le JWT',
  empty: 'Collez un JWT',
  invalid: 'Format JWT non valide',
  expired: 'Expiré',
  unexpired: 'Non expiré',
  unverified: 'La signature n’a pas été vérifiée.',
  header: 'En-tête',
  payload: 'Charge utile',
  signature: 'Signature',
  privacy: 'Le décodage s’effectue sur votre appareil. L’outil ne vérifie pas la signature.',
} satisfies Texts;
