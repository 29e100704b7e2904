import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR-Code-Generator – QR-Code als PNG speichern',
    description:
      'Machen Sie aus einem Text oder einer Webadresse einen QR-Code und speichern Sie ihn als PNG-Bild, alles auf Ihrem Gerät.',
    keywords: ['QR-Code erstellen', 'QR-Code-Generator', 'QR-Code als PNG', 'Link in QR-Code'],
  },
  workspace: 'QR-Code-Modus',
  tabList: 'Wählen Sie einen QR-Code-Modus',
  plain: {
    tab: 'Standard-QR',
    hint: 'Ein Standard-QR-Code ohne Verschlüsselung. Jeder, der ihn hat, kann den Inhalt lesen.',
    loading: 'Laden der Standard-QR-Codes…',
  },
  vok: {
    tab: 'Vok-verschlüsselt',
    hint: 'Vok-QR-Nachrichten sind Ende-zu-Ende-verschlüsselt. Nur das Gerät, das den Empfangs-QR erstellt hat, kann eine QR-Nachricht einmal öffnen. Das Wechseln des Modus versteckt sensible Inhalte und beendet die Kamera.',
    loading: 'Vok-Verschlüsselung wird geladen…',
  },
  form: {
    label: 'Text oder URL',
    size: 'Größe',
    hint: 'Der QR-Code aktualisiert sich automatisch, sobald Sie etwas eingeben oder die Größe ändern.',
    failure: 'Ein QR-Code konnte nicht generiert werden. Prüfen Sie die Eingabe und versuchen Sie es erneut.',
    image: 'QR-Code',
    save: 'QR-Code speichern',
    share: 'QR-Code teilen',
    copy: 'Text kopieren',
  },
} satisfies Texts;
