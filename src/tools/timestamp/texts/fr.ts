import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertisseur d’horodatage – Timestamp Unix et date',
    description: 'Convertissez un timestamp Unix en date et une date en timestamp, en secondes ou en millisecondes.',
    keywords: ['timestamp Unix', "convertisseur d'horodatage", 'temps epoch', 'timestamp en date'],
  },
} satisfies Texts;
