import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
  clock: {
    label: 'Timestamp Unix actuel',
    waiting: 'Heure du dispositif de lecture',
  },
  toDate: {
    heading: 'Timestamp → Date',
    placeholder: 'Saisir le timestamp (en secondes ou en ms)',
    localTime: 'Heure locale',
    failure: 'timestamp invalide',
  },
  toTimestamp: {
    heading: 'Date → Timestamp',
    seconds: 'secondes',
    milliseconds: 'millisecondes',
    failure: 'Format de date invalide — utilisez YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Mise à jour automatique au fur et à mesure de votre saisie',
} satisfies Texts;
