import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinesische Kurz- und Langzeichen',
    description: 'Gängige chinesische Schriftzeichen in Kurz- oder Langzeichen umwandeln.',
    keywords: ['Chinesisch-Konverter', 'vereinfachtes Chinesisch', 'traditionelles Chinesisch', '繁简转换'],
  },
} satisfies Texts;
