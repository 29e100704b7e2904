import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Textbereinigung – Duplikate entfernen, Zeilen sortieren',
    description:
      'Entfernen Sie doppelte und leere Zeilen sowie Leerzeichen am Zeilenrand und sortieren Sie die Zeilen einer Liste.',
    keywords: ['doppelte Zeilen entfernen', 'Zeilen sortieren', 'Leerzeichen entfernen', 'Liste bereinigen'],
  },
  inputLabel: 'Eingabetext',
  placeholder: 'Fügen Sie Ihren Text hier ein, ein Element pro Zeile...',
  operationsLabel: 'Operationen',
  operations: {
    dedup: 'Doppelte Zeilen entfernen',
    'sort-asc': 'A → Z sortieren',
    'sort-desc': 'Z → A sortieren',
    'remove-empty': 'Leere Zeilen entfernen',
    trim: 'Whitespace am Zeilenrand entfernen',
    reverse: 'Zeilenreihenfolge umkehren',
  },
  lineCount: 'Zeilen:',
} satisfies Texts;
