/*
 * Holds the German wording of the optical transfer tool, for the sending and the receiving side.
 * The screens read each string by its key, and fillText puts values in place of the names in
 * braces, so keys and braces belong to the code while the words around them are free. The import
 * is of a type only: it is erased when the code is built and brings no English strings along.
 */
import type {Texts} from './en.ts';

/**
 * The satisfies check at the end reports a key that is missing or that English doesn't have, but
 * it sees each value as just a string. A lost or translated placeholder therefore passes the
 * compiler: {loop}, {frame}, {length}, {limit}, {surface} and {fps} have to stay exactly as the
 * sending screens pass them. With 27 frames shown of 10 blocks, the playing texts become
 * „Wiedergaberunde 3“ and „3 / 12 Bilder“. The word „Fortsetzen“ is quoted in paused.detail and
 * paused.status and has to match playing.resume, the label of the button that it points to.
 */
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
  roles: {
    send: {
      title: 'Datei senden',
      line: 'Zeigt die Datei als Folge von QR-Codes an.',
    },
    receive: {
      title: 'Datei empfangen',
      line: 'Öffnen Sie die Kamera und scannen Sie weiter den Bildschirm des Sendegeräts.',
    },
  },
  offlineNotice:
    'Die Übertragung nutzt nur QR-Codes auf dem Bildschirm und die Kamera des anderen Geräts. Netzwerk und Server sind nicht nötig.',
  surface: 'The app',
  choice: {
    heading: 'Wähle eine Datei aus, die übertragen werden soll',
    introduction:
      'Am besten für kleine Dateien. Öffnen Sie den Empfang auf dem anderen Gerät und richten Sie seine Kamera auf die QR-Codes auf diesem Bildschirm.',
    choose: 'Datei auswählen',
    preparing: 'QR-Frames vorbereiten…',
    preparingStatus: 'Preparing QR frames…',
    limit: 'Unterstützt eine Datei bis zu {limit}',
    sample: 'Beispieldatei senden',
    back: 'Zur Übertragung oder Empfang zurückkehren',
  },
  playing: {
    heading: 'Scannen Sie mit dem Empfangsgerät weiter',
    changeFile: 'Datei wechseln',
    code: 'Schnell wechselnder QR-Code zur Dateiübertragung',
    loop: 'Wiedergaberunde {loop}',
    frames: '{frame} / {length} Bilder',
    firstFrame: 'Erstes Bild wird vorbereitet',
    progress: 'Fortschritt der aktuellen Wiedergaberunde',
    pause: 'Pausieren',
    resume: 'Fortsetzen',
    end: 'Übertragung beenden',
    notice:
      'Übertragen Sie Dateien offline mit Bildschirm und Kamera. Wenn der Empfang abgeschlossen ist, stoppen Sie die QR-Wiedergabe am Sendegerät manuell.',
  },
  sendStatus: {
    active: 'Offline-QR-Übertragung · {fps} FPS',
    'background-paused': '{surface} Der QR-Transfer wurde angehalten und wird automatisch im Vordergrund fortgesetzt.',
    resumed: '{surface} ist wieder aktiv. Die QR-Übertragung wurde automatisch wieder aufgenommen.',
  },
  paused: {
    title: 'Übertragung pausiert',
    detail: 'Wähle „Fortsetzen“ unten aus, um die Übertragung fortzusetzen',
    status: 'Übertragung ist pausiert und keine Frames werden gesendet. Wählen Sie „Fortsetzen“, um fortzufahren.',
  },
  stopped: {
    title: 'Übertragung unerwartet abgebrochen',
    detail: 'Prüfe den Fehler unten, dann wähle die Datei erneut',
    status: 'Der Transfer wurde unerwartet abgebrochen. Folgen Sie den untenstehenden Fehlerhinweisen.',
  },
  scanning: {
    heading: 'Halte das Kameraobjekt auf dem Absenderbildschirm gerichtet',
    introduction:
      'Halten Sie beide Geräte im Vordergrund und aktiv. Doppelte Frames beeinflussen den Fortschritt nicht.',
    waiting: 'Warte auf Dateiinformationen',
    startAnywhere: 'Starte beliebig im Loop',
    receiving: 'Empfang',
    blocks: '{received} / {total} Datensätze · {percent}%',
    progress: 'Fortschritt der Dateiempfang',
    notSeen: 'Nicht erkannt – setzen Sie alle vier Ecken ein, warten Sie auf Fokus und vermeiden Sie Glare',
    remainingUnknown: 'Die genaue verbleibende Blockanzahl erscheint, nachdem die Datei erkannt wurde',
    remaining: '{count} Datenblöcke übrig · halten Sie den kompletten QR im Rahmen',
    verifying: 'Alle Datensätze dekodiert · Integrität überprüfen',
    camera: 'Ansicht der Kamera für die QR-Scanning',
    cancel: 'Empfang abbrechen',
  },
  guidance: {
    searching: 'Alle vier Ecken des QR-Codes müssen im Rahmen liegen',
    'too-far': 'QR ist zu klein – näher heran, bis er den Rahmen fast ausfüllt',
    'too-close': 'QR liegt außerhalb des Rahmens – rücke zurück',
    focus: 'Außer Fokus oder Glanz — halten Sie das Gerät ruhig',
    aligned: 'Der QR-Code liegt vollständig im Rahmen – bleibe still',
  },
  rates: {
    label: 'Empfangsgeschwindigkeit',
    valid: 'Gültig {value} fps',
    speed: 'Geschwindigkeit {value} KB/s',
    camera: 'Kamera {value} FPS',
  },
  scanDetail: {
    active: 'Offline-Optische Empfangsweise · keine Verbindung zu Server',
    'background-paused':
      '{surface} Das Scannen wurde in den Hintergrund verschoben, so dass das Scannen angehalten wurde. Es wird automatisch im Vordergrund fortgesetzt.',
    resumed: '{surface} ist im Vordergrund. Das Scannen wurde automatisch fortgesetzt.',
  },
  complete: {
    heading: 'Dateiüberprüfung abgeschlossen',
    save: 'Datei speichern',
    share: 'Datei teilen',
    another: 'Datei empfangen',
  },
  errors: {
    size: 'Wähle eine nicht leere Datei mit maximal {limit} aus.',
    unreadable: 'Die Datei konnte nicht gelesen werden. Wende eine andere Datei an.',
    frames: 'QR-Frames konnten nicht generiert werden. Wählen Sie die Datei erneut.',
    camera:
      'Die Kamera konnte nicht geöffnet werden. Erlauben Sie dieser App den Zugriff auf die Kamera in den Systemeinstellungen.',
    decoder: 'Der Hochgeschwindigkeits-QR-Decoder konnte nicht geladen werden. Öffnen Sie den Empfänger erneut.',
    integrity:
      'Die Datei hat die Verifizierung noch nicht bestanden. Scannen Sie weiter, damit der richtige Rahmen sie reparieren kann.',
  },
} satisfies Texts;
