import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR-Code-Leser – QR-Code aus einem Bild auslesen',
    description:
      'Lesen Sie Text oder Link eines QR-Codes aus einem Foto oder Screenshot aus. Das Bild bleibt auf Ihrem Gerät.',
    keywords: ['QR-Code lesen', 'QR-Decoder', 'QR-Code scannen', 'QR-Code aus Bild auslesen'],
  },
  picker: {
    prompt: 'Legen Sie ein QR-Code-Bild hier ab oder wählen Sie eine Datei aus Ihrem Gerät aus',
    hint: 'JPG, PNG oder WebP bis zu 25 MB',
    buttonLabel: 'QR-Code-Bild auswählen',
  },
  errors: {
    notAnImage: 'Wählen Sie ein JPG-, PNG- oder WebP-Bild mit einem QR-Code aus.',
    fileTooLarge: 'Das Bild muss 25 MB oder kleiner sein.',
    tooManyPixels: 'Jedes Bild darf höchstens 40 Millionen Pixel haben.',
    noCode: 'Ein QR-Code wurde nicht gefunden. Versuchen Sie ein klares, vollständiges Bild mit stärkerem Kontrast.',
    unreadable: 'Dieses Bild konnte nicht gelesen werden. Wählen Sie ein intaktes Bild und versuchen Sie es erneut.',
  },
  reading: 'QR-Code decodieren…',
  decoded: 'QR-Code erfolgreich decodiert.',
  preview: 'QR-Code-Bild decodieren',
  resultLabel: 'Decodierter Inhalt',
  copy: 'Inhalt kopieren',
  copied: 'Inhalt erfolgreich kopiert.',
  copyFailed:
    'Der Browser konnte nicht automatisch kopieren. Wählen Sie den decodierten Text unten und kopieren Sie ihn manuell.',
  openLink: 'Decodierten Link öffnen',
  privacy: 'Bild und decodierte Inhalte bleiben in diesem Browser und werden nie hochgeladen.',
} satisfies Texts;
