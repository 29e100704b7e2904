import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Décodeur JWT – En-tête, contenu et expiration',
    description:
      'Lisez l’en-tête et le contenu d’un JSON Web Token et voyez s’il a expiré. Le jeton reste sur votre appareil.',
    keywords: ['décodeur JWT', 'JSON Web Token', 'décoder un jeton JWT', 'payload JWT'],
  },
} satisfies Texts;
