import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML–JSON Converter – Both Directions',
    description: 'Convert XML to JSON and JSON to XML, attributes included. Your data stays on your device.',
    keywords: ['XML to JSON', 'JSON to XML', 'XML converter', 'XML attributes'],
  },
} satisfies Texts;
