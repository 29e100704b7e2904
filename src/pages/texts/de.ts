import type {Texts} from './en.ts';

export default {
  home: {
    title: ['Werkzeuge für jeden Tag.', 'Sofort einsatzbereit.'],
    intro: 'Wörter zählen, Bilder komprimieren, PDFs ordnen und Code formatieren.',
    offline: 'Kernfunktionen auch offline',
    local: 'Lokale Dateiverarbeitung',
    tools: 'Tools',
    messageTitle: 'Einmalnachricht senden',
    messageText:
      'Senden Sie einen Link, der sich einmal öffnen lässt, oder verwenden Sie einen Offline-QR-Code für ein bestimmtes Gerät.',
    transferTitle: 'Optische Dateiübertragung',
    transferText:
      'Übertragen Sie Dateien zwischen Browser und Smartphone oder zwischen zwei Smartphones, indem Sie die Geräte einander gegenüberhalten.',
  },
  favorites: {
    title: 'Favoriten',
    intro: 'Deine häufig genutzten Werkzeuge bleiben auf diesem Gerät. Klicke auf den Stern, um sie zu verwalten.',
  },
  settings: {
    title: 'Einstellungen',
    intro: 'Kernfunktionen auch offline.',
    language: 'Sprache',
    network: 'Netzwerk',
    networkText: 'Zum Erstellen eines Einmallinks ist eine Internetverbindung erforderlich',
    data: 'Daten',
    dataText: 'Dateien werden auf diesem Gerät verarbeitet und Einmalnachrichten hier verschlüsselt',
    keys: 'Vok-Schlüssel',
    keysText: 'Dieses Gerät schützt jeden QR-Empfangsschlüssel und löscht ihn nach dem Öffnen der Nachricht',
    help: 'Hilfe und Informationen',
    website: 'Website und Online-Werkzeuge',
    websiteText: 'Öffnet im Browser und erfordert Internetzugang',
    privacy: 'Datenschutzhinweise',
    privacyText: 'Lokale Verarbeitung, Vok QR und Einmallinks',
    about: 'Über Quorvane',
    aboutText: 'Produktprinzipien und Wartung',
    version: 'Version {version} · Mehrsprachige Offline-Ausgabe',
  },
  notFound: {
    title: 'Seite nicht gefunden',
    text: 'Die gewünschte Seite existiert nicht.',
    home: 'Zum Start zurück',
  },
  messages: {
    title: 'Einmalnachrichten',
    intro:
      'Senden Sie eine offline-QR-Nachricht an ein bestimmtes Gerät oder erstellen Sie einen Link, den der Empfänger im Web öffnen kann.',
    description:
      'Sende eine offline-QR-Nachricht an ein Gerät oder erstelle einen einmaligen Link für die Abholung im Web.',
  },
} satisfies Texts;
