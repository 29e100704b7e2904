import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di colori – HEX, RGB e HSL',
    description: 'Converti i colori tra HEX, RGB e HSL, con un’anteprima che si aggiorna mentre scrivi.',
    keywords: ['convertitore di colori', 'da HEX a RGB', 'da RGB a HSL', 'codici colore'],
  },
  pickColor: 'Scegli un colore',
} satisfies Texts;
