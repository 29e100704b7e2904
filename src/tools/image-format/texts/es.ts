import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image Format Converter – PNG, JPEG and WebP',
    description: 'Convert pictures between PNG, JPEG and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
  },
  prompt: 'Coloca una imagen aquí o elige un archivo desde tu dispositivo',
  hint: 'Formatos JPEG, PNG, WebP, GIF y BMP · Hasta 25 MB',
  choose: 'Elegir imagen',
  tooLarge: 'El tamaño máximo de imagen es de 25 MB.',
  notAnImage: 'Elige un archivo de imagen.',
  tooManyPixels: 'Cada imagen debe tener como máximo 40 millones de píxeles.',
  failed: 'No se ha podido convertir esta imagen. Elige otra imagen o formato y vuelve a intentarlo.',
  target: 'Formato de destino',
  convert: 'Convertir',
  originalFormat: 'Formato original',
  originalSize: 'Tamaño original',
  converted: 'Tamaño convertido: {format} · {size}',
  processedLocally: 'Procesado completamente en tu navegador — los archivos nunca abandonan tu dispositivo',
} satisfies Texts;
