import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image Format Converter – PNG, JPEG and WebP',
    description: 'Convert pictures between PNG, JPEG and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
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
  processedLocally: 'Elaborato completamente nel tuo browser — i file non lasciano il dispositivo',
} satisfies Texts;
