import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID-Generator – zufällige UUIDs (v4) in Serie',
    description:
      'Erzeugen Sie eine oder viele zufällige UUIDs der Version 4 auf einmal: mit oder ohne Bindestriche oder in Großbuchstaben.',
    keywords: ['UUID generieren', 'GUID-Generator', 'UUID Version 4', 'zufällige UUID'],
  },
  heading: 'Generierte UUIDs',
  copyAll: 'Alle kopieren',
  generating: 'UUIDs generieren…',
  formats: {
    default: 'Standard',
    'no-dash': 'Ohne Bindestriche',
    upper: 'Großbuchstaben',
  },
  count: 'Anzahl: {count}',
  generate: 'Erzeugen {count} Neue UUIDs',
  note: 'In Ihrem Browser generiert mit {call}',
} satisfies Texts;
