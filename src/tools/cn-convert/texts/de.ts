import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinesische Kurz- und Langzeichen',
    description: 'Gängige chinesische Schriftzeichen in Kurz- oder Langzeichen umwandeln.',
    keywords: ['Chinesisch-Konverter', 'vereinfachtes Chinesisch', 'traditionelles Chinesisch', '繁简转换'],
  },
  s2t: 'Vereinfacht → Traditionell',
  t2s: 'Traditionell → Vereinfacht',
  simplified: 'Eingeben von vereinfachtem Chinesisch',
  traditional: 'Eingeben von traditionellem Chinesisch',
  help: 'Das Ergebnis aktualisiert sich, sobald Sie eingeben oder die Richtung ändern.',
  result: 'Gewandelter Text',
  privacy: 'Ihr Text bleibt auf diesem Gerät.',
} satisfies Texts;
