import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON in TypeScript – Interfaces erzeugen',
    description:
      'Erzeugen Sie aus einem JSON-Objekt die passenden TypeScript-Interfaces. Ihre Daten bleiben auf Ihrem Gerät.',
    keywords: ['JSON in TypeScript', 'TypeScript-Interface', 'JSON-Typen', 'Interfaces generieren'],
  },
  rootName: 'Name der Root-Interface',
  input: 'JSON-Eingabe',
  convert: 'In TypeScript umwandeln',
  output: 'TypeScript-Ausgabe',
  outputHint: 'TypeScript-Interfaces werden hier angezeigt...',
  blank: 'Bitte JSON-Inhalt eingeben',
  invalid: 'Ungültige JSON: {reason}',
} satisfies Texts;
