import type {Texts} from './en.ts';

export default {
  head: {
    title: 'One-Time Secret',
    description: 'Create a one-time link online or pick up a message on the website',
    keywords: [
      'one time secret',
      'one-time message',
      'temporary text sharing',
      'self destructing note',
      'burn after reading',
      'short code',
    ],
  },
} satisfies Texts;
