import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de formatos de imagen – PNG, JPEG y WebP',
    description: 'Convierte imágenes entre PNG, JPEG y WebP. Las imágenes no salen de tu dispositivo.',
    keywords: ['conversor de imágenes', 'PNG a JPEG', 'JPEG a WebP', 'WebP a PNG'],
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
} satisfies Texts;
