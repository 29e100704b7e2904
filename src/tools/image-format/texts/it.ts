import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di immagini – PNG, JPEG e WebP',
    description: 'Converti le immagini tra PNG, JPEG e WebP. Le immagini restano sul tuo dispositivo.',
    keywords: ['convertitore di immagini', 'da PNG a JPEG', 'da JPEG a WebP', 'da WebP a PNG'],
  },
} satisfies Texts;
