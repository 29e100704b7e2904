/*
 * Holds the German wording of the words that many tools share, addressing the reader with the
 * formal “Sie”. Only the type comes from the English file, so importing it loads nothing at run
 * time.
 */
import type {Texts} from './en.ts';

/**
 * `satisfies` checks the keys against the English ones: a missing or additional key fails the type
 * check, while a wrong wording passes it.
 */
export default {
  copy: 'Kopieren',
  copied: 'Kopiert ✓',
  clear: 'Leeren',
  swap: 'Tausch',
  encode: {
    label: 'Kodieren',
    inputLabel: 'Eingabetext',
    placeholder: 'Geben Sie den Text ein, um ihn zu codieren...',
    heading: 'Codierte Ausgabe',
    failure: 'Codierung fehlgeschlagen',
  },
  decode: {
    label: 'Dekodieren',
    heading: 'Decodierte Ausgabe',
  },
  result: 'Ergebnis',
  resultReady: 'Ergebnis liegt vor',
  escape: 'Maskieren',
  unescape: 'Demaskieren',
  escapedInput: 'Maskierte Eingabe',
  liveHint: 'Das Ergebnis aktualisiert sich automatisch, sobald Sie eingeben.',
  blankInput: 'Bitte geben Sie etwas ein',
  library: {
    loading: 'Wird geladen…',
    failed: 'Ein Teil dieses Werkzeugs wurde nicht geladen. Versuchen Sie es erneut oder laden Sie die Seite neu.',
    retry: 'Erneut versuchen',
    reload: 'Seite neu laden',
  },
  processedLocally: 'Vollständig in Ihrem Browser verarbeitet – keine Daten werden an einen Server gesendet',
  staysOnDevice: 'Vollständig in Ihrem Browser verarbeitet – Dateien verlassen nie Ihr Gerät',
} satisfies Texts;
