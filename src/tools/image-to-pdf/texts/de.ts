import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Bild zu PDF – JPG und PNG online umwandeln',
    description:
      'Bringen Sie JPG-, PNG- oder WebP-Bilder in die richtige Reihenfolge und speichern Sie sie als ein PDF. Die Bilder bleiben auf Ihrem Gerät.',
    keywords: ['Bild in PDF umwandeln', 'JPG in PDF', 'PNG in PDF', 'Fotos in PDF'],
  },
  picker: {
    prompt: 'Legen Sie Bilder hier ab oder wählen Sie Dateien aus Ihrem Gerät aus',
    hint: 'JPG, PNG, WebP und auf unterstützten Geräten auch HEIC. Bis zu 20 Bilder, insgesamt höchstens 100 MB und 80 Millionen Pixel.',
    buttonLabel: 'Bilder auswählen',
  },
  refusals: {
    type: 'Wählen Sie JPG, PNG, WebP oder ein HEIC-Bild, das Ihr Gerät unterstützt',
    size: 'Jedes Bild muss 25 MB oder kleiner sein.',
    count: 'Sie können bis zu {limit} Bilder hinzufügen.',
    totalSize: 'Die Gesamtgröße der Bilder darf nicht über 100 MB ergeben.',
  },
  list: {
    heading: 'Seitenreihenfolge',
    summary: '{count} Bilder · {size}',
  },
  pageSize: {
    label: 'Blattgröße',
    a4: 'A4 (automatische Ausrichtung)',
    original: 'An jedes Bild anpassen',
  },
  margin: {
    label: 'Seitenabstand',
    none: 'Keine',
    small: 'Klein',
    large: 'Groß',
  },
  create: 'PDF erstellen',
  creating: 'PDF erstellen…',
  status: {
    converting: 'Bildkonvertierung…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: 'Jedes Bild darf höchstens 40 Millionen Pixel haben.',
    totalPixels: 'Alle Bilder zusammen dürfen höchstens 80 Millionen Pixel haben.',
    unreadable:
      '“{name}” konnte nicht gelesen werden. Entfernen Sie es und versuchen Sie es erneut; die anderen Bilder und ihre Reihenfolge sind erhalten.',
    other:
      'Der PDF-Ausgang konnte nicht erstellt werden. Prüfen Sie den verfügbaren Speicher und versuchen Sie es erneut.',
  },
  note: 'Die Bilder werden in diesem Browser verarbeitet und werden nie hochgeladen',
} satisfies Texts;
