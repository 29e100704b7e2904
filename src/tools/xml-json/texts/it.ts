import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore XML-JSON – In entrambe le direzioni',
    description: 'Converti da XML a JSON e da JSON a XML, attributi compresi. I dati restano sul tuo dispositivo.',
    keywords: ['da XML a JSON', 'da JSON a XML', 'convertitore XML', 'attributi XML'],
  },
} satisfies Texts;
