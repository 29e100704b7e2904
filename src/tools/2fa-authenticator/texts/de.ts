import type {Texts} from './en.ts';

export default {
  head: {
    title: '2FA-Authentifizierer – TOTP-Codes online generieren',
    description:
      'Generieren Sie zeitbasierte 2FA-Codes aus einem Base32-Geheim- oder Otpauth-URI. Privat, kostenlos und vollständig in Ihrem Browser berechnet.',
    keywords: [
      '2FA-Authentifizierer',
      'TOTP-Generator',
      'Online-Authentifizierer',
      'Einmalcode',
      'Zwei-Faktor-Authentifizierung',
    ],
  },
  secret: {
    label: '2FA-Schlüssel hier einfügen',
    placeholder: 'Schlüssel oder otpauth-URI einfügen',
    clear: 'Schlüssel leeren',
    show: 'Schlüssel anzeigen',
    hide: 'Schlüssel ausblenden',
    help: 'Fügen Sie einen Base32-Schlüssel oder eine vollständige otpauth-URI ein; Leerzeichen, Bindestriche und „=“ am Ende sind erlaubt.',
    uriHelp: 'Konto, Algorithmus, Stellenanzahl und Zeitraum wurden aus der URI gelesen.',
  },
  paste: {
    label: 'Aus Zwischenablage einfügen',
    failed: 'Die Zwischenablage konnte nicht gelesen werden. Halten Sie das Feld gedrückt, um einzufügen.',
    empty: 'Es konnte nichts aus der Zwischenablage abgerufen werden',
  },
  privacy:
    'Fügen Sie einen geheimen Schlüssel ein, um sofort einen Code zu erhalten. Der Schlüssel bleibt nur im Speicher dieser Seite und wird weder übertragen noch gespeichert. Beim Neuladen oder Verlassen der Seite wird er gelöscht.',
  settings: {
    heading: 'Manuelle Einstellungen',
    algorithm: 'Algorithmus',
    digits: 'Codelänge',
    digitsChoice: '{digits} Stellen',
    period: 'Aktualisierungsintervall',
    periodChoice: '{seconds} Sekunden',
  },
  code: {
    heading: 'Einmalcode',
    awaited: 'Geben Sie einen geheimen Schlüssel ein, um den Code sofort anzuzeigen',
    copy: 'Einmalcode kopieren',
    copied: 'Kopiert',
    refresh: 'Aktualisierung in {seconds}s',
    digits: '{digits} Ziffern',
  },
  errors: {
    SECRET_TOO_SHORT: 'Der geheime Schlüssel ist zu kurz. Prüfen Sie, ob er vollständig kopiert wurde.',
    INVALID_BASE32: 'Der geheime Schlüssel ist kein gültiges Base32',
    INVALID_URI: 'Die otpauth-URI ist ungültig',
    TOTP_ONLY: 'Dieses Werkzeug unterstützt nur zeitbasiertes TOTP und kein HOTP',
    UNSUPPORTED_ALGORITHM: 'Die URI verwendet einen nicht unterstützten Algorithmus',
    UNSUPPORTED_DIGITS: 'Die URI muss einen 6- oder 8-stelligen Code anfordern',
    INVALID_PERIOD: 'Das URI-Intervall muss zwischen 15 und 120 Sekunden liegen',
    WEB_CRYPTO_UNAVAILABLE: 'Dieser Browser kann Codes nicht sicher berechnen',
  },
  unreadable: 'Der geheime Schlüssel konnte nicht gelesen werden. Prüfen Sie Ihre Eingabe.',
} satisfies Texts;
