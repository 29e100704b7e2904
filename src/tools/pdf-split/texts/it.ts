import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dividi PDF – Estrai pagine e intervalli',
    description:
      'Dividi un PDF in singole pagine o intervalli di pagine e salva tutto in uno ZIP. Il file resta sul tuo dispositivo.',
    keywords: ['dividere PDF', 'separare PDF', 'estrarre pagine PDF', 'suddividere PDF'],
  },
  picker: {
    prompt: 'Trascina un file PDF qui o seleziona un file dal tuo dispositivo',
    hint: 'Fino a 50 MB e 200 pagine',
    buttonLabel: 'Scegli un file PDF',
  },
  summary: '{pageCount} pagine · {size}',
  method: {
    legend: 'Metodo di divisione',
    pages: 'Salva ogni pagina separatamente',
    ranges: 'Dividi per range di pagine',
  },
  ranges: {
    label: 'Range di pagine',
    placeholder: 'Esempio: 1-3,5,8-10',
    help: 'Ogni range separato da virgola diventa un PDF, consegnato insieme in un file ZIP.',
  },
  refusals: {
    type: 'Scegli un file PDF',
    size: 'Il PDF deve avere al massimo 50 MB.',
    tooManyPages: 'Il PDF non deve superare {maxPages} pagine.',
    unreadable: 'Impossibile leggere questo PDF. Potrebbe essere criptato, danneggiato o non supportato.',
  },
  status: {
    reading: 'Lettura del PDF…',
    pages: 'Sto dividendo ogni pagina…',
    ranges: 'Estrazione degli intervalli selezionati…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: 'Inserisci le pagine da 1 a {pageCount}, ad esempio 1-3,5,8-10.',
    other: 'Impossibile dividere questo PDF. Seleziona il file nuovamente e riprova.',
  },
  save: 'Salva ZIP',
  share: 'Condividi ZIP',
  note: 'Il tuo PDF viene elaborato in questo browser e non viene mai caricato',
} satisfies Texts;
