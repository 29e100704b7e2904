import type {Texts} from './en.ts';

export default {
  send: 'An Computer senden',
  close: 'Zurück zum Ergebnis',
  instruction:
    'Öffnen Sie auf Ihrem Computer {address}. Wählen Sie „Kamera öffnen“ und scannen Sie den folgenden Code, bis der Computer die erfolgreiche Dateiprüfung bestätigt.',
  preparing: 'QR-Code wird vorbereitet…',
  failed: 'Der Code konnte nicht erstellt werden. Prüfen Sie den Dateinamen oder erstellen Sie die Datei erneut.',
  limit:
    'Die optische Übertragung unterstützt nicht leere Dateien bis 10 MB. Komprimieren oder verkleinern Sie die Datei zuerst.',
  qr: 'Animierter QR-Code zur Dateiübertragung',
  pause: 'Wiedergabe anhalten',
  resume: 'Wiedergabe fortsetzen',
} satisfies Texts;
