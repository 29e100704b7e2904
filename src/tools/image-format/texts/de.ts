import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bildformat-Converter – PNG, JPEG, WebP online',
    description: 'Wandeln Sie Bilder zwischen PNG, JPEG und WebP um. Die Bilder bleiben auf Ihrem Gerät.',
    keywords: ['Bild konvertieren', 'PNG in JPG', 'JPG in WebP', 'WebP in PNG'],
  },
  prompt: 'Legen Sie ein Bild ab oder wählen Sie eine Datei aus Ihrem Gerät aus',
  hint: 'JPG, PNG, WebP, GIF und BMP · Bis zu 25 MB',
  choose: 'Bild auswählen',
  tooLarge: 'Die maximale Bildgröße beträgt 25 MB.',
  notAnImage: 'Bilddatei auswählen',
  tooManyPixels: 'Jedes Bild darf höchstens 40 Millionen Pixel haben.',
  failed:
    'Das Bild konnte nicht umgewandelt werden. Wählen Sie ein anderes Bild oder eine andere Formatierung und versuchen Sie es erneut.',
  target: 'Zielformat',
  convert: 'Umwandeln',
  originalFormat: 'Originalformat',
  originalSize: 'Originalgröße',
  converted: 'Umgewandelt: {format} · {size}',
} satisfies Texts;
