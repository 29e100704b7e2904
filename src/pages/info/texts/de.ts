/*
 * Holds the German wording of the info pages: the breadcrumb's words and three page texts,
 * `about`, `privacy` and `terms`. The three are built alike, so one layout can show any of them:
 * `InfoPage` takes such a text and renders its title, introduction and sections, while
 * `description` is meant for the page's head, as the about page uses it. The form of a `body`
 * decides its look: the first section of `about` is a string and becomes one paragraph, the second
 * is an array of four and becomes four bullets. The reader is addressed with the formal “Sie”.
 */
import type {Texts} from './en.ts';

/**
 * `satisfies` checks the structure, not the statements. Much of `privacy` describes what the app
 * and its service do, such as keeping a one-time link for at most 5 minutes, or deleting a private
 * key before its message appears; whoever changes such behaviour has to change the sentence here
 * and in the other languages. The date in the introduction of `terms` is plain text within the
 * sentence, so it moves only when someone edits it. Within a page, headings have to differ, and so
 * do the items of one list, because the layout uses them as keys.
 */
export default {
  back: 'Zu Einstellungen zurück',
  breadcrumbs: 'Breadcrumbs',
  about: {
    title: 'Über Quorvane',
    description: 'Erfahren Sie mehr über Quorvane, ihre Datenschutzprinzipien und Wartung.',
    intro: 'Quorvane ist eine lokale Hilfsanwendung, die ohne Konto genutzt werden kann.',
    sections: [
      {
        heading: 'Was es bietet',
        body: 'Werkzeuge für Text, Entwicklung, Bilder, PDF-Dateien, Berechnungen und QR-Codes. Nach der Installation stehen die Kernfunktionen auch ohne Netzwerkverbindung bereit.',
      },
      {
        heading: 'Produktprinzipien',
        body: [
          'Bei den Offline-Werkzeugen bleiben Ihre Eingaben und Ergebnisse auf Ihrem Gerät.',
          'Wenn Sie einen Einmallink erstellen, wird die Nachricht auf Ihrem Gerät verschlüsselt und erst dann an den Dienst gesendet.',
          'Keine Werbung, keine Nutzungsanalyse und keine KI-Dienste.',
          'Kein Konto und kein Abo.',
        ],
      },
      {
        heading: 'Wartung',
        body: 'Die App wird aktualisiert, damit sie sicher und kompatibel bleibt und richtige Ergebnisse liefert. Updates erhalten Sie über Ihren App-Store oder als Installationspaket.',
      },
    ],
  },
  privacy: {
    title: 'Datenschutz',
    description: 'Erfahren Sie, wie Quorvane Daten auf Ihrem Gerät verarbeitet.',
    intro:
      'Diese Hinweise gelten für die App Quorvane. Der Abschnitt über Einmallinks gilt für die Versionen, die diese Funktion enthalten.',
    sections: [
      {
        heading: 'Lokale Verarbeitung',
        body: [
          'Die Offline-Werkzeuge verarbeiten Ihre Eingaben, Dateien und Ergebnisse auf Ihrem Gerät.',
          'Die App kommt ohne Konten, Werbung und Nutzungsanalyse aus und sendet keine Anfragen an KI-Dienste.',
        ],
      },
      {
        heading: 'Einmallinks',
        body: [
          'Die App verschlüsselt die Nachricht auf Ihrem Gerät. Danach sendet sie die verschlüsselte Nachricht und eine Suchkennung, die aus dem Abholcode abgeleitet ist, an unseren Webdienst.',
          'Der Dienst speichert beides höchstens 5 Minuten lang und löscht den Eintrag, sobald die Nachricht abgeholt wurde. Anhand von IP-Adressen begrenzt er, wie oft Links erstellt werden.',
          'Der Browser des Empfängers entschlüsselt die Nachricht auf dessen Gerät. Wer den Link oder den Abholcode hat, kann die Nachricht öffnen.',
        ],
      },
      {
        heading: 'Bilder mit dem Quorvane teilen',
        body: 'Wenn Sie Bilder aus Ihrer Fotomediathek oder Ihrem Dateimanager mit Quorvane teilen, liest das Werkzeug die ausgewählten Bilder auf Ihrem Gerät und erstellt daraus zum Beispiel ein komprimiertes Foto oder ein PDF. Anschließend speichern Sie das Ergebnis oder senden es über das Teilen-Menü des Systems an eine andere App.',
      },
      {
        heading: 'Vok QR',
        body: [
          'Im Browser bleiben die Schlüssel in dessen lokalem Schlüsselspeicher. Unter iOS schützt die Secure Enclave den Einmalschlüssel; wo es sie nicht gibt, übernimmt das ein Schlüsselbundeintrag, der auf dem Gerät bleibt. Unter Android schützt der Android Keystore die Einmalschlüssel.',
          'Nachrichten werden auf dem Gerät verschlüsselt und entschlüsselt. Sobald die Echtheit einer Nachricht geprüft ist, wird der zugehörige private Schlüssel gelöscht, noch bevor die Nachricht erscheint.',
          'Die Versionen für Web, iOS und Android verwenden dasselbe QR-Protokoll und sind miteinander kompatibel. QR-Bilder, die Sie speichern oder teilen, gehen an die Systemfunktion, die Sie dafür auswählen.',
        ],
      },
      {
        heading: 'Daten löschen',
        body: 'Wenn Sie die App deinstallieren, werden ihre lokalen Daten und ihre Schlüssel im Android Keystore entfernt. Wenn Sie die Websitedaten löschen, werden die Schlüssel im Browser entfernt. Unter iOS löscht eine neu installierte App beim ersten Start übrig gebliebene Schlüsselbundeinträge von Vok. iOS meldet einen Screenshot erst, nachdem er aufgenommen wurde; Android blockiert Screenshots des Systems und die Anzeige auf unsicheren Bildschirmen. Keine Plattform kann verhindern, dass ein anderes Gerät den Bildschirm fotografiert.',
      },
    ],
  },
  terms: {
    title: 'Hinweise zur Nutzung',
    description: 'Verwendungsgrenzen und Sicherheitshinweise für Quorvane.',
    intro: 'Bitte lesen Sie diese Hinweise, bevor Sie Quorvane verwenden. Zuletzt aktualisiert am 16. Juli 2026.',
    sections: [
      {
        heading: 'Ergebnisüberprüfung',
        body: 'Prüfen Sie wichtige Entscheidungen, Code für den Produktivbetrieb, Sicherheitseinstellungen, offizielle Dokumente und Finanzberechnungen selbst nach.',
      },
      {
        heading: 'Gesetzlich erlaubter Einsatz',
        body: [
          'Halten Sie sich an geltendes Recht. Für Ihre Eingaben und die Ergebnisse sind Sie selbst verantwortlich.',
          'Verwenden Sie die App nicht, um Inhalte zu verarbeiten oder zu verbreiten, zu deren Nutzung Sie nicht berechtigt sind.',
        ],
      },
      {
        heading: 'Sensitivität von Daten',
        body: 'Vok QR erschwert es, eine Nachricht mehr als einmal zu lesen. Es ist jedoch kein verwaltetes System zum Austausch von Geheimnissen und kann weder Screenshots noch Fotos vom Bildschirm verhindern.',
      },
      {
        heading: 'Lokale Daten',
        body: 'Lokale Schlüssel und ungelesene Nachrichten lassen sich nicht wiederherstellen, wenn die App deinstalliert wurde, ihre Daten gelöscht wurden oder das Gerät verloren ging.',
      },
    ],
  },
} satisfies Texts;
