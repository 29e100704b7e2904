import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore JSON – Formatta, minimizza e convalida',
    description:
      'Formatta, minimizza e convalida dati JSON o convertili in CSV o YAML. Tutto avviene sul tuo dispositivo.',
    keywords: ['formattatore JSON', 'formattare JSON', 'validatore JSON', 'da JSON a CSV', 'da JSON a YAML'],
  },
  modeCaption: 'Formato di output',
  modes: {
    pretty: {
      label: 'Formatta',
      description: 'Con rientri',
      run: 'Formatta JSON',
    },
    minify: {
      label: 'Minimizza',
      description: 'Rimuovi spazi bianchi',
      run: 'Minimizza JSON',
    },
    csv: {
      label: 'In CSV',
      description: 'Da array a tabella',
      run: 'Converti in CSV',
    },
    yaml: {
      label: 'In YAML',
      description: 'Formato YAML',
      run: 'Converti in YAML',
    },
  },
  inputLabel: 'Input JSON',
  loadSample: 'Carica esempio',
  blankInput: 'Inserisci il contenuto JSON',
  syntaxErrorPrefix: 'Errore di sintassi JSON: ',
  heading: 'Output',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'Impossibile creare una riga CSV da null. Rimuovi gli elementi null dall’array.',
  },
} satisfies Texts;
