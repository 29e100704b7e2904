import type {Texts} from './en.ts';

export default {
  copy: 'Kopieren',
  copied: 'Kopiert ✓',
  clear: 'Leeren',
  swap: 'Tausch',
  liveHint: 'Das Ergebnis aktualisiert sich automatisch, sobald Sie eingeben.',
  blankInput: 'Bitte geben Sie etwas ein',
  processedLocally: 'Vollständig in Ihrem Browser verarbeitet – keine Daten werden an einen Server gesendet',
} satisfies Texts;
