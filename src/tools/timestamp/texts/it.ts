import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
  clock: {
    label: 'Timestamp Unix attuale',
    waiting: "Legge l'orario del dispositivo",
  },
  toDate: {
    heading: 'Timestamp → Data',
    placeholder: 'Inserisci timestamp (secondi o ms)',
    localTime: 'Ora locale',
    failure: 'Timestamp invalido',
  },
  toTimestamp: {
    heading: 'Data → Timestamp',
    seconds: 'secondi',
    milliseconds: 'millisecondi',
    failure: 'Formato data non valido — usa YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Aggiornato automaticamente mentre digitate',
} satisfies Texts;
