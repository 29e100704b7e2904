import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unisci PDF – Più file in un solo documento',
    description: 'Metti in ordine i file PDF e uniscili in un solo documento. I file restano sul tuo dispositivo.',
    keywords: ['unire PDF', 'combinare PDF', 'unione di PDF', 'accorpare file PDF'],
  },
  picker: {
    prompt: 'Trascina qui i PDF o seleziona i file dal tuo dispositivo',
    hint: "Fino a 20 file, 100 MB totali e 200 pagine dopo l'unione",
    buttonLabel: 'Seleziona i file PDF',
  },
  refusals: {
    type: 'Sono ammessi solamente i file PDF. Rimuovi i tipi di file diversi e prova ancora.',
    size: 'Ogni PDF deve essere di dimensioni pari o inferiori a 50 MB.',
    count: "Puoi unire fino a {max} PDF in un'unica operazione.",
    totalSize: 'La dimensione totale del file combinato non deve superare 100 MB.',
  },
  list: {
    heading: 'Ordine di unione',
    summary: '{count} file · {size}',
  },
  failures: {
    tooFewFiles: 'Aggiungi almeno due file PDF.',
    tooManyPages: 'Il numero totale di pagine del PDF combinato non deve superare {max}.',
    unreadable:
      '“{name}” non poteva essere letto. Rimuovere quel file e riprovare; gli altri file e il loro ordine sono conservati.',
    other: 'Impossibile creare il file combinato. Verifica lo spazio disponibile e riprova.',
  },
  status: {
    reading: 'Leggendo i PDF…',
    writing: 'Creazione del file unificato…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'I file vengono elaborati in questo browser e non vengono mai caricati',
} satisfies Texts;
