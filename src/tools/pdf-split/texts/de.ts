import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF aufteilen – Seiten und Bereiche trennen',
    description:
      'Teilen Sie ein PDF in einzelne Seiten oder Seitenbereiche auf und speichern Sie die Teile als ZIP. Die Datei bleibt auf Ihrem Gerät.',
    keywords: ['PDF aufteilen', 'PDF trennen', 'PDF splitten', 'PDF-Seiten extrahieren'],
  },
  picker: {
    prompt: 'Hier einen PDF ablegen oder eine Datei aus Ihrem Gerät auswählen',
    hint: 'Bis zu 50 MB und 200 Seiten',
    buttonLabel: 'PDF-Datei auswählen',
  },
  summary: '{pageCount} Seiten · {size}',
  method: {
    legend: 'Teilungsart',
    pages: 'Jede Seite separat speichern',
    ranges: 'Nach Seitenbereichen teilen',
  },
  ranges: {
    label: 'Seitenbereiche',
    placeholder: 'Beispiel: 1-3,5,8-10',
    help: 'Jeder durch Kommas getrennte Bereich wird zu einem PDF, der zusammen in einer ZIP-Datei geliefert wird.',
  },
  refusals: {
    type: 'PDF-Datei auswählen.',
    size: 'Der PDF muss 50 MB oder kleiner sein.',
    tooManyPages: 'Der PDF darf nicht mehr als {maxPages} Seiten enthalten.',
    unreadable: 'Der PDF konnte nicht gelesen werden. Er könnte verschlüsselt, beschädigt oder nicht unterstützt sein.',
  },
  status: {
    reading: 'PDF wird gelesen…',
    pages: 'Jede Seite wird geteilt…',
    ranges: 'Ausgewählte Bereiche extrahieren…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: 'Geben Sie Seiten von 1 bis {pageCount} an, etwa 1-3,5,8-10.',
    other: 'Der PDF konnte nicht geteilt werden. Wählen Sie die Datei erneut und versuchen Sie es erneut.',
  },
  save: 'ZIP speichern',
  share: 'ZIP teilen',
  note: 'Ihr PDF wird in diesem Browser verarbeitet und wird nie hochgeladen',
} satisfies Texts;
