import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore XML-JSON – In entrambe le direzioni',
    description: 'Converti da XML a JSON e da JSON a XML, attributi compresi. I dati restano sul tuo dispositivo.',
    keywords: ['da XML a JSON', 'da JSON a XML', 'convertitore XML', 'attributi XML'],
  },
  input: 'Input {format}',
  convert: 'Converti',
  output: 'Output {format}',
  failed: 'Conversione non riuscita: {reason}',
  checkInput: 'Controlla i dati inseriti',
} satisfies Texts;
