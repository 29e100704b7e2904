import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Eine Offline-QR-Nachricht an ein bestimmtes Gerät senden und dort einmal öffnen.',
    keywords: ['vok', 'Offline-Nachricht', 'Einmal-QR-Code', 'Empfangs-QR-Code'],
  },
  name: 'Vok QR',
  restoring: 'Ihr Vorgang wird wiederhergestellt…',
  choose: {
    heading: 'Wie möchten Sie senden?',
    headingQrOnly: 'Vok-QR-Nachricht senden oder empfangen',
    link: {
      title: 'Link senden',
      hint: 'Internet erforderlich. Der Empfänger kann die Nachricht einmal im Browser lesen, ohne App.',
    },
    send: {
      title: 'An ein bestimmtes Gerät senden',
      hint: 'Offline. Scannen Sie den Empfangs-QR des Empfängers, um Ihre Antwort zu verschlüsseln.',
    },
    receive: {
      title: 'Auf diesem Gerät empfangen',
      hint: 'Erstellen Sie einen Empfangs-QR und öffnen Sie die Antwort später hier.',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'Sicherer Speicher wird vorbereitet…',
    failed:
      'Der sichere Speicher ließ sich nicht starten, daher ist der Empfang vorübergehend gesperrt. Starten Sie die App neu.',
  },
  journey: {
    receive: 'Nachricht empfangen',
    send: 'Nachricht senden',
    step: '{label} · Schritt {n} von 3',
    createLink: 'Einmallink erstellen',
  },
  reset: {
    button: 'Neu beginnen',
    warning:
      'Wenn Sie neu beginnen, wird der aktuelle Schlüssel vernichtet. Ein bereits gesendeter Empfangs-QR funktioniert dann nicht mehr.',
    discard: 'Verwerfen und neu beginnen',
    keep: 'Vorgang fortsetzen',
    failed: 'Der aktuelle einweg-Schlüssel konnte nicht sicher verworfen werden. Versuchen Sie es erneut.',
  },
  steps: {
    create: 'Empfangs-QR-Code erstellen',
    share: 'Geben Sie dem Absender den Empfangs-QR-Code',
    open: 'Zurückgesendete Nachricht öffnen',
    inbox: 'Empfangs-QR-Code des Empfängers importieren',
    message: 'Geheime Nachricht verfassen',
    result: 'Nachrichten-QR-Code zurücksenden',
  },
  create: {
    heading: 'Empfang auf diesem Gerät einrichten',
    hint: 'Der Empfangs-QR gilt 24 Stunden. Sein einmaliger privater Schlüssel verlässt dieses Gerät nie und wird nach dem Öffnen vernichtet.',
    button: 'Empfangs-QR erstellen',
    busy: 'Wird erstellt…',
  },
  share: {
    nextTitle: 'Sobald der Nachrichten-QR zurückkommt',
    nextHint: 'Hier öffnen Sie ihn, ohne neuen Empfangs-QR',
    nextButton: 'Nachricht importieren',
    image: 'Einmaliger Empfangs-QR-Code',
    hint: 'Senden Sie diesen Empfangs-QR an die andere Person. Deren Nachricht läuft zur selben Zeit ab wie der Code; die 24 Stunden beginnen nicht neu. Kommen Sie hierher zurück, sobald Sie den Nachrichten-QR erhalten.',
  },
  open: {
    heading: 'Erhaltenen Nachrichten-QR importieren',
    hint: 'Nach der Prüfung wird der Schlüssel sofort vernichtet und die Nachricht 30 Sekunden lang angezeigt.',
    importLabel: 'Wählen Sie ein Bild aus oder scannen Sie mit der Kamera',
    imported: 'Nachrichten-QR importiert',
    importedHint: 'Die Nachricht ist noch ungeöffnet. Der Schlüssel wird erst vernichtet, wenn Sie unten tippen.',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: 'Einmal lesen und Schlüssel vernichten',
    busy: 'Wird geöffnet…',
    importOther: 'Anderen Nachrichten-QR importieren',
  },
  opened: {
    heading: 'Nachricht geöffnet. Sie ist 30 Sekunden lang sichtbar.',
    timer: 'Versteckt in {n}s',
  },
  finished: {
    heading: 'Diese Nachricht gibt es nicht mehr',
    hint: 'Die Nachricht ist ausgeblendet und ihr einmaliger Schlüssel vernichtet; sie lässt sich nicht noch einmal öffnen. Erstellen Sie für die nächste Nachricht einen neuen Empfangs-QR.',
    button: 'Neue Nachricht empfangen',
  },
  notices: {
    notInForeground: 'Die App ist nicht im Vordergrund. Die Nachricht wurde nicht geöffnet.',
    captureActive:
      'Bildschirmaufnahme, Spiegelung oder AirPlay ist aktiv. Beenden Sie diese Funktion vor dem Öffnen; der Schlüssel ist weiterhin aktiv.',
    changedWhileOpening:
      'Der App-Zustand änderte sich beim Öffnen. Der einmalige Schlüssel wurde vernichtet und die Nachricht wird nicht angezeigt.',
    background: 'Die App ist aus dem Vordergrund gegangen. Die Nachricht ist dauerhaft unsichtbar.',
    captureStarted:
      'Ein Bildschirmabzug, Bildschirmspiegelung oder AirPlay wurde detektiert. Die Nachricht ist dauerhaft verborgen.',
    screenshot:
      'iOS meldete eine Bildschirmaufnahme. Die Nachricht ist nun versteckt, die Benachrichtigung erscheint jedoch nach der Aufnahme.',
    timeIsUp: 'Das Anzeigefenster ist beendet. Die Nachricht ist dauerhaft unsichtbar.',
  },
  inbox: {
    heading: 'Sie brauchen den Empfangs-QR der anderen Person',
    hint: 'Ein selbst erstellter Empfangs-QR wird hier nie übernommen. Importieren Sie den Code des Empfängers.',
    importLabel: 'Wählen Sie das erhaltene Bild aus oder scannen Sie direkt den Bildschirm der Person',
  },
  message: {
    imported: 'Empfangs-QR importiert',
    importedHint: 'Damit ist nur die Adresse zum Verschlüsseln geladen. Der Empfänger hat noch nichts gelesen.',
    label: 'Geheime Nachricht',
    placeholder: 'Schreiben Sie etwas, das nur einmal gelesen werden soll…',
    counter: '{n} / {max} Bytes',
    tooLong: ' · Shorten your message to continue',
    button: 'Nachrichten-QR erstellen',
    busy: 'Wird verschlüsselt…',
    importOther: 'Anderen Empfangs-QR importieren',
  },
  result: {
    image: 'Verschlüsselte Vok-QR-Nachricht',
    hint: 'Senden Sie diesen Nachrichten-QR an den Empfänger zurück. Nur das Gerät, das den Empfangs-QR erstellt hat, kann ihn öffnen.',
  },
  shareQr: 'QR-Code teilen',
  import: {
    photo: 'Aus Fotos auswählen',
    reading: 'Wird gelesen…',
    photoHint: 'Gespeichertes Bild eines QR-Codes verwenden',
    scan: 'QR-Code scannen',
    scanHint: 'QR-Scanner mit der Kamera öffnen',
  },
  scanner: {
    name: 'QR-Scanner',
    preview: 'Kameravorschau',
    guidance: 'Halten Sie den ganzen QR-Code in den Rahmen',
    close: 'Scanner schließen',
  },
  details: {
    summary: 'Plattformen und Sicherheit',
    beforeLink:
      'Website, iOS-App und Android-App arbeiten zusammen: Der Empfänger erstellt einen Empfangs-QR, der Absender schickt einen Nachrichten-QR zurück, und der Empfänger öffnet ihn. ',
    link: 'Vok QR auf der Website öffnen',
    afterLink: '. Zum Laden der Seite ist eine Verbindung nötig; ver- und entschlüsselt wird nur auf dem Gerät.',
    screenshots:
      'iOS blendet den Inhalt aus, wenn das System einen Screenshot oder eine Aufnahme meldet. Android sperrt Screenshots und unsichere Displays durch ein geschütztes Fenster. Die Website kann Screenshots nicht verhindern, und keine Plattform verhindert, dass ein anderes Gerät den Bildschirm fotografiert.',
  },
  errors: {
    INVALID_INBOX: 'Das ist kein gültiger Empfangs-QR',
    INBOX_EXPIRED: 'Dieser Empfangs-QR ist abgelaufen',
    INVALID_MESSAGE_LENGTH: 'Geben Sie eine Nachricht mit maximal 900 Bytes ein',
    WRONG_INBOX:
      'Die Nachricht wurde an einen anderen Empfangs-QR gesendet. Importieren Sie die Nachricht für Ihren aktuellen Empfangs-QR.',
    INVALID_CAPSULE: 'Dies ist keine gültige Vok-QR-Nachricht',
    CAPSULE_EXPIRED: 'Diese Nachricht ist abgelaufen',
    KEY_DESTROYED: 'Der einmalige Schlüssel ist verschwunden, daher kann die Nachricht nicht erneut geöffnet werden',
    DECRYPTION_FAILED: 'Die Nachricht hat die Prüfung nicht bestanden und wurde möglicherweise verändert',
    NATIVE_FAILURE: 'Das System-Sicherheitsmodul ist vorübergehend nicht verfügbar',
    INVALID_IMAGE: 'Das QR-Bild konnte nicht gespeichert werden. Erstellen Sie es erneut und versuchen Sie es erneut.',
    QR_NOT_FOUND: 'In dem Bild wurde kein QR-Code gefunden',
    IMAGE_TOO_LARGE: 'Ein QR-Bild mit weniger als 25 MB und unter 40 Millionen Pixeln auswählen',
    CAMERA_NOT_AVAILABLE:
      'Die Kamera konnte nicht geöffnet werden. Erlauben Sie den Zugriff auf die Kamera oder wählen Sie ein QR-Bild stattdessen.',
  },
  generalError: 'Ein Fehler ist aufgetreten. Überprüfen Sie den QR-Code und versuchen Sie es erneut.',
} satisfies Texts;
