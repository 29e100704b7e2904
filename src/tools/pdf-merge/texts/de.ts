import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDFs zusammenführen – aus mehreren Dateien wird eine',
    description:
      'Bringen Sie PDF-Dateien in die richtige Reihenfolge und fügen Sie sie zu einem Dokument zusammen. Die Dateien bleiben auf Ihrem Gerät.',
    keywords: ['PDF zusammenfügen', 'PDFs verbinden', 'PDF-Dateien zusammenführen', 'PDF mergen'],
  },
  picker: {
    prompt: 'Legen Sie PDF-Dateien hier ab oder wählen Sie aus Ihrem Gerät aus',
    hint: 'Maximal 20 Dateien, insgesamt 100 MB und 200 Seiten nach der Kombination',
    buttonLabel: 'PDF-Dateien auswählen',
  },
  refusals: {
    type: 'Nur PDF-Dateien können hinzugefügt werden. Andere Dateitypen entfernen und erneut versuchen.',
    size: 'Jeder PDF muss 50 MB oder kleiner sein.',
    count: 'Sie können bis zu {max} PDF-Dateien zusammenführen.',
    totalSize: 'Die Größe der kombinierten Datei darf nicht mehr als 100 MB betragen.',
  },
  list: {
    heading: 'Folge der Zusammenführung',
    summary: '{count} Dateien · {size}',
  },
  failures: {
    tooFewFiles: 'Mindestens zwei PDF-Dateien hinzufügen.',
    tooManyPages: 'Der resultierende PDF darf nicht mehr als {max} Seiten enthalten.',
    unreadable:
      '“{name}” konnte nicht gelesen werden. entfernen Sie diese Datei und versuchen Sie es erneut; die anderen Dateien und ihre Reihenfolge bleiben erhalten.',
    other:
      'Die kombinierte PDF-Datei konnte nicht erstellt werden. Prüfen Sie die verfügbare Speicherplatz und versuchen Sie es erneut.',
  },
  status: {
    reading: 'PDFs lesen…',
    writing: 'Erstellung der zusammengeführten Datei…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'Die Dateien werden in diesem Browser verarbeitet und werden nie hochgeladen',
} satisfies Texts;
