import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Textbereinigung – Duplikate entfernen, Zeilen sortieren',
    description:
      'Entfernen Sie doppelte und leere Zeilen sowie Leerzeichen am Zeilenrand und sortieren Sie die Zeilen einer Liste.',
    keywords: ['doppelte Zeilen entfernen', 'Zeilen sortieren', 'Leerzeichen entfernen', 'Liste bereinigen'],
  },
} satisfies Texts;
