import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Zeitstempel-Konverter – Unixzeit in Datum und zurück',
    description: 'Rechnen Sie Unix-Zeitstempel in Datum und Uhrzeit um und umgekehrt, in Sekunden oder Millisekunden.',
    keywords: ['Unix-Timestamp', 'Timestamp umrechnen', 'Unixzeit', 'Timestamp in Datum'],
  },
} satisfies Texts;
