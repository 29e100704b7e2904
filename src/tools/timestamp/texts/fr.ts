import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur d’horodatage – Timestamp Unix et date',
    description: 'Convertissez un timestamp Unix en date et une date en timestamp, en secondes ou en millisecondes.',
    keywords: ['timestamp Unix', "convertisseur d'horodatage", 'temps epoch', 'timestamp en date'],
  },
  clock: {
    label: 'Timestamp Unix actuel',
    waiting: 'Lecture de l’heure de l’appareil',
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
