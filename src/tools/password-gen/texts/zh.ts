import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Password Generator – Strong Random Passwords',
    description:
      'Generate strong random passwords with the length and characters you choose. They are created on your device and sent nowhere.',
    keywords: ['password generator', 'random password', 'strong password', 'secure password'],
  },
} satisfies Texts;
