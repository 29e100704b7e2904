import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON maskieren und minimieren – JSON-Escape/Unescape',
    description:
      'Maskieren Sie Text für einen JSON-String, heben Sie die Maskierung auf oder entfernen Sie unnötigen Leerraum aus JSON.',
    keywords: ['JSON maskieren', 'JSON escapen', 'JSON minimieren', 'JSON-String'],
  },
  escape: {
    placeholder: 'Text zum Escape einfügen...',
  },
  unescape: {
    placeholder: 'Maskierten String einfügen...',
  },
  compress: {
    label: 'Minimieren',
    inputLabel: 'JSON-Eingabe',
    placeholder: 'JSON zum Minifizieren einfügen...',
  },
  failure: 'Verarbeitung fehlgeschlagen – überprüfen Sie Ihre Eingabe',
} satisfies Texts;
