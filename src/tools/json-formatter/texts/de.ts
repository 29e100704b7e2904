import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON-Formatierer – formatieren, minimieren, prüfen',
    description:
      'Formatieren, minimieren und prüfen Sie JSON oder wandeln Sie es in CSV oder YAML um. Ihre Daten bleiben auf Ihrem Gerät.',
    keywords: ['JSON formatieren', 'JSON-Formatter', 'JSON prüfen', 'JSON in CSV', 'JSON in YAML'],
  },
  modeCaption: 'Ausgabeformat',
  modes: {
    pretty: {
      label: 'Formatieren',
      description: 'Mit Einrückung',
      run: 'JSON formatieren',
    },
    minify: {
      label: 'Minimieren',
      description: 'Leerraum entfernen',
      run: 'JSON minimieren',
    },
    csv: {
      label: 'In CSV',
      description: 'Array in Tabelle',
      run: 'In CSV konvertieren',
    },
    yaml: {
      label: 'In YAML',
      description: 'YAML-Format',
      run: 'In YAML konvertieren',
    },
  },
  inputLabel: 'JSON-Eingabe',
  loadSample: 'Beispiel laden',
  blankInput: 'Bitte JSON-Inhalt eingeben',
  syntaxErrorPrefix: 'JSON-Syntaxfehler: ',
  heading: 'Ausgabe',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'Aus null lässt sich keine CSV-Zeile bilden. Entfernen Sie die null-Elemente aus dem Array.',
  },
} satisfies Texts;
