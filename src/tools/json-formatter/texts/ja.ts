import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Formatter – Beautify, Minify and Validate',
    description: 'Format, minify and validate JSON, or turn it into CSV or YAML. Everything runs on your device.',
    keywords: ['JSON formatter', 'JSON beautifier', 'JSON validator', 'JSON to CSV', 'JSON to YAML'],
  },
} satisfies Texts;
