import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Da immagine a PDF – Converti JPG, PNG e WebP',
    description:
      'Metti in ordine immagini JPG, PNG o WebP e salvale in un unico PDF. Le immagini restano sul tuo dispositivo.',
    keywords: ['da immagine a PDF', 'da JPG a PDF', 'da PNG a PDF', 'foto in PDF'],
  },
  picker: {
    prompt: 'Trascina qui le immagini o seleziona i file dal tuo dispositivo',
    hint: 'JPG, PNG, WebP e HEIC sui dispositivi compatibili. Fino a 20 immagini, con un limite complessivo di 100 MB e 80 milioni di pixel.',
    buttonLabel: 'Seleziona immagini',
  },
  refusals: {
    type: "Seleziona un'immagine JPG, PNG, WebP o HEIC, supportata dal tuo dispositivo",
    size: 'Ogni immagine deve essere di dimensione massima 25 MB.',
    count: 'Puoi aggiungere fino a {limit} immagini.',
    totalSize: 'La dimensione complessiva delle immagini non deve superare i 100 MB.',
  },
  list: {
    heading: 'Ordine delle pagine',
    summary: '{count} immagini · {size}',
  },
  pageSize: {
    label: 'Dimensione della pagina',
    a4: 'A4 (orientamento automatico)',
    original: 'Adatta a ogni immagine',
  },
  margin: {
    label: 'Margine della pagina',
    none: 'Nessuno',
    small: 'Piccolo',
    large: 'Largo',
  },
  create: 'Crea PDF',
  creating: 'Creazione PDF…',
  status: {
    converting: 'Conversione immagini…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: 'Ogni immagine può contenere al massimo 40 milioni di pixel.',
    totalPixels: 'Le immagini non devono superare gli 80 milioni di pixel complessivi.',
    unreadable:
      '“{name}“non poteva essere letto. Rimuovere e riprovare; le altre immagini e il loro ordine sono conservati.',
    other: 'Impossibile creare il PDF. Verifica lo spazio disponibile e riprova',
  },
  note: 'Gli immagini vengono elaborati in questo browser e non vengono caricati',
} satisfies Texts;
