import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di timestamp – Da Unix a data e viceversa',
    description: 'Converti i timestamp Unix in date e le date in timestamp, in secondi o millisecondi.',
    keywords: ['timestamp Unix', 'convertitore di timestamp', 'convertitore epoch', 'da timestamp a data'],
  },
  clock: {
    label: 'Timestamp Unix attuale',
    waiting: "Legge l'orario del dispositivo",
  },
  toDate: {
    heading: 'Timestamp → Data',
    placeholder: 'Inserisci timestamp (secondi o ms)',
    localTime: 'Ora locale',
    failure: 'Timestamp invalido',
  },
  toTimestamp: {
    heading: 'Data → Timestamp',
    seconds: 'secondi',
    milliseconds: 'millisecondi',
    failure: 'Formato data non valido — usa YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Aggiornato automaticamente mentre digitate',
} satisfies Texts;
