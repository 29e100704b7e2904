import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Einheitenumrechner – 234 Einheiten und 100 Rechner',
    description:
      'Rechnen Sie Länge, Gewicht, Temperatur, Leistung und mehr um und nutzen Sie Rechner für Alltag, Kühlung und Rechenzentrum.',
    keywords: ['Einheiten umrechnen', 'Maßeinheiten', 'kVA-Rechner', 'Kältetonne', 'PUE-Rechner'],
  },
} satisfies Texts;
