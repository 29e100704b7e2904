import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT-Dekodierer – Header, Payload und Ablaufstatus',
    description:
      'Lesen Sie Header und Payload eines JSON Web Tokens und sehen Sie, ob es abgelaufen ist. Das Token bleibt auf Ihrem Gerät.',
    keywords: ['JWT dekodieren', 'JWT lesen', 'JSON Web Token', 'JWT-Payload'],
  },
} satisfies Texts;
