import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Zeitstempel-Konverter – Unixzeit in Datum und zurück',
    description: 'Rechnen Sie Unix-Zeitstempel in Datum und Uhrzeit um und umgekehrt, in Sekunden oder Millisekunden.',
    keywords: ['Unix-Timestamp', 'Timestamp umrechnen', 'Unixzeit', 'Timestamp in Datum'],
  },
  clock: {
    label: 'Aktueller Unix-Timestamp',
    waiting: 'Gerätezeit lesen',
  },
  toDate: {
    heading: 'Timestamp → Datum',
    placeholder: 'Zeitstempel eingeben (Sekunden oder ms)',
    localTime: 'Ortszeit',
    failure: 'Ungültiger Timestamp',
  },
  toTimestamp: {
    heading: 'Datum → Timestamp',
    seconds: 'Sekunden',
    milliseconds: 'Millisekunden',
    failure: 'Ungültiger Datumformat – verwenden Sie YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Aktualisiert sich automatisch, während Sie eingeben',
} satisfies Texts;
