import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Convertitore di formati immagine – PNG, JPEG e WebP',
    description: 'Converti le immagini tra PNG, JPEG e WebP. Le immagini restano sul tuo dispositivo.',
    keywords: ['convertitore di immagini', 'da PNG a JPEG', 'da JPEG a WebP', 'da WebP a PNG'],
  },
  prompt: "Trascina un'immagine qui o seleziona un file dal tuo dispositivo",
  hint: 'JPEG, PNG, WebP, GIF e BMP · Fino a 25 MB',
  choose: 'Scegli immagine',
  tooLarge: "La dimensione massima dell'immagine è di 25 MB.",
  notAnImage: 'Seleziona un file immagine.',
  tooManyPixels: 'Ogni immagine può contenere al massimo 40 milioni di pixel.',
  failed: "Impossibile convertire questa immagine. Seleziona un'altra immagine o formato e prova ancora.",
  target: 'Formato di destinazione',
  convert: 'Converti',
  originalFormat: 'Formato originale',
  originalSize: 'Dimensione originale',
  converted: 'Dimensione convertita: {format} · {size}',
} satisfies Texts;
