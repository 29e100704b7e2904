import type {Texts} from './en.ts';

export default {
  description: 'Tägliche offline-Werkzeuge für Dateien und einmalige QR-Nachrichten.',
  brandLabel: 'Quorvane-Startpunkt',
  navigationLabel: 'Hauptnavigation',
  tabs: {
    home: 'Startseite',
    tools: 'Werkzeuge',
    favorites: 'Favoriten',
    settings: 'Einstellungen',
  },
  addFavorite: 'Zu Favoriten hinzufügen',
  removeFavorite: 'Aus Favoriten entfernen',
  back: 'Zurück zur Seite, die dieses Tool geöffnet hat',
  shareTool: 'Werkzeug teilen',
  shareThisTool: 'Dieses Werkzeug teilen',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'Den Werkzeuglink manuell kopieren',
  errorTitle: 'Etwas ist schiefgelaufen',
  errorMessage: 'Die Seite konnte nicht geladen werden. Bitte versuchen Sie es erneut.',
  retry: 'Erneut versuchen',
} satisfies Texts;
