import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
} satisfies Texts;
