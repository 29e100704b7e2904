import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Optische Dateiübertragung – Dateien per QR-Code senden',
    description:
      'Übertragen Sie Dateien ganz ohne Netzwerk: Ein Bildschirm spielt QR-Codes ab, die Kamera des anderen Geräts liest sie.',
    keywords: [
      'Dateien offline senden',
      'animierter QR-Code',
      'Handy zu Handy übertragen',
      'Dateien im Web übertragen',
      'Übertragung ohne Netzwerk',
    ],
  },
} satisfies Texts;
