/*
 * Supplies the German wording of the tool catalogue: the labels of the categories, and for each
 * tool a name, a description and, for some, extra search words. It holds data only; the catalogue
 * module joins each entry by its slug with a category and an icon. The `tools` keys therefore have
 * to stay the untranslated slugs, and their order becomes the order of the tool list. The shape is
 * imported from the English texts as a type only, so this import disappears when compiled and
 * brings no English wording into a German build.
 */
import type {Texts} from './en.ts';

export default {
  categories: {
    writing: 'Schreiben',
    code: 'Entwicklerwerkzeuge',
    translate: 'Übersetzung',
    utility: 'Hilfsprogramme',
  },
  tools: {
    'json-formatter': {
      name: 'JSON-Formatierer',
      description: 'JSON formatieren, minimieren, prüfen und in CSV oder YAML umwandeln.',
    },
    'password-gen': {
      name: 'Passwortgenerator',
      description: 'Sichere Zufallspasswörter mit wählbarer Länge und Zeichenauswahl erzeugen.',
    },
    '2fa-authenticator': {
      name: '2FA-Authentifikator',
      description: 'TOTP-Codes aus einem Base32-Schlüssel oder einer otpauth-URI auf dem Gerät erzeugen.',
      keywords: ['2fa', 'TOTP', 'Authenticator-App', 'Einmalpasswort', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Eine Offline-QR-Nachricht an ein bestimmtes Gerät senden und dort einmal öffnen.',
      keywords: ['vok', 'Offline-Nachricht', 'Einmal-QR-Code', 'Empfangs-QR-Code'],
    },
    'burn-after-reading': {
      name: 'Einmalnachricht',
      description: 'Text verschlüsselt über einen fünf Minuten gültigen Einmallink teilen.',
      keywords: [
        'Geheimnis einmalig teilen',
        'einmalige Nachricht',
        'Text vorübergehend teilen',
        'selbstzerstörende Notiz',
        'nach dem Lesen löschen',
        'Kurzcode',
      ],
    },
    'uuid-gen': {
      name: 'UUID-Generator',
      description: 'Viele UUIDs (v4) auf einmal im Standardformat, ohne Bindestriche oder in Großbuchstaben erzeugen.',
    },
    base64: {
      name: 'Base64-Kodierer',
      description: 'Text samt Umlauten und Emojis in Base64 kodieren und wieder dekodieren.',
    },
    'color-convert': {
      name: 'Farbkonverter',
      description: 'Farben mit Live-Vorschau zwischen HEX, RGB und HSL umrechnen.',
    },
    'word-counter': {
      name: 'Wortzähler',
      description: 'Wörter, Zeichen, Sätze und Absätze zählen und die Lesezeit schätzen.',
    },
    timestamp: {
      name: 'Zeitstempel-Konverter',
      description: 'Unix-Zeitstempel (Sekunden oder Millisekunden) in ein Datum und zurück umrechnen.',
    },
    'url-encode': {
      name: 'URL-Kodierer',
      description: 'Sonderzeichen in URLs kodieren und dekodieren.',
    },
    'html-escape': {
      name: 'HTML-Escaping',
      description: 'HTML-Sonderzeichen maskieren und die Maskierung wieder aufheben.',
    },
    'text-diff': {
      name: 'Textvergleich',
      description: 'Zwei Texte vergleichen und Ergänzungen sowie Streichungen hervorheben.',
    },
    'case-convert': {
      name: 'Groß-/Kleinschreibung ändern',
      description: 'Text zwischen camelCase, snake_case, kebab-case, PascalCase und weiteren Schreibweisen umwandeln.',
    },
    'cron-gen': {
      name: 'Cron-Generator',
      description: 'Cron-Ausdrücke mit Vorlagen und verständlichen Erklärungen erstellen.',
    },
    'qr-code': {
      name: 'QR-Code-Generator',
      description: 'QR-Codes aus Text oder Webadressen erstellen und als PNG speichern.',
    },
    'qr-reader': {
      name: 'QR-Code-Leser',
      description: 'Text oder Link aus dem Bild eines QR-Codes auf dem Gerät auslesen.',
      keywords: ['QR-Code lesen', 'QR-Decoder', 'QR-Code scannen', 'QR-Code aus Bild auslesen'],
    },
    'optical-transfer': {
      name: 'Optische Dateiübertragung',
      description: 'Dateien offline über eine Folge von QR-Codes zwischen zwei Geräten übertragen.',
      keywords: [
        'Dateien offline senden',
        'animierter QR-Code',
        'Handy zu Handy übertragen',
        'Dateien im Web übertragen',
        'Übertragung ohne Netzwerk',
      ],
    },
    'pdf-merge': {
      name: 'PDFs zusammenführen',
      description: 'Mehrere PDF-Dateien auf dem Gerät ordnen und zu einer Datei zusammenführen.',
      keywords: ['PDF zusammenfügen', 'PDFs verbinden', 'PDF mergen'],
    },
    'pdf-split': {
      name: 'PDF aufteilen',
      description: 'PDF-Dateien in einzelne Seiten oder Seitenbereiche aufteilen und als ZIP speichern.',
      keywords: ['PDF trennen', 'PDF splitten', 'PDF-Seiten extrahieren'],
    },
    'image-privacy': {
      name: 'Fotos schwärzen und kombinieren',
      description:
        'Private Angaben schwärzen, ein Textwasserzeichen ergänzen oder Screenshots zu einem Bild zusammenfügen.',
      keywords: [
        'unkenntlich machen',
        'Privatsphäre',
        'abdecken',
        'Wasserzeichen',
        'zusammenfügen',
        'Fotocollage',
        'Bildschirmfoto',
      ],
    },
    'id-card-a4': {
      name: 'Ausweis auf A4',
      description:
        'Beide Ausweisseiten ausrichten, den Zweck als Wasserzeichen ergänzen und in Originalgröße auf eine A4-Seite drucken.',
      keywords: [
        'Personalausweis',
        'Identitätsnachweis',
        'A4',
        'Vorder- und Rückseite',
        'Ausweiskopie',
        'PDF',
        'Wasserzeichen',
      ],
    },
    'image-to-pdf': {
      name: 'Bild in PDF',
      description: 'JPG-, PNG- oder WebP-Bilder in gewünschter Reihenfolge zu einem PDF zusammenfügen.',
      keywords: ['Bild in PDF umwandeln', 'JPG in PDF', 'PNG in PDF'],
    },
    'image-compress': {
      name: 'Bildkomprimierung',
      description: 'Ein Foto auf eine gewünschte Dateigröße bringen oder die Qualität selbst wählen.',
      keywords: ['Foto verkleinern', 'Zielgröße', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: 'Bildgröße ändern',
      description: 'Breite und Höhe eines Bildes ändern sowie Seitenverhältnis und Format festlegen.',
      keywords: ['Bild skalieren', 'Bildmaße ändern', 'Bild verkleinern'],
    },
    'image-crop': {
      name: 'Bild zuschneiden',
      description: 'Bilder frei oder in gängigen Seitenverhältnissen zuschneiden und im gewünschten Format speichern.',
      keywords: ['Bild beschneiden', 'Bild online zuschneiden', 'Foto zuschneiden'],
    },
    'markdown-preview': {
      name: 'Markdown-Vorschau',
      description: 'Markdown schreiben und das Ergebnis sofort in der Vorschau sehen.',
    },
    'hash-gen': {
      name: 'Hash-Generator',
      description: 'Hashwerte eines Textes mit SHA-1, SHA-256, SHA-384 und SHA-512 berechnen.',
    },
    'base-convert': {
      name: 'Zahlensystem-Konverter',
      description: 'Zahlen zwischen Binär-, Oktal-, Dezimal- und Hexadezimalsystem umrechnen.',
    },
    'unit-converter': {
      name: 'Einheitenumrechner',
      description:
        'Einheiten aus Alltag und Technik umrechnen sowie Leistung, Kühlung und Rechenzentrumskapazität berechnen.',
      keywords: ['Einheiten umrechnen', 'Maßeinheiten', 'kVA-Rechner', 'Kältetonne', 'PUE-Rechner'],
    },
    'cn-convert': {
      name: 'Chinesische Kurz- und Langzeichen',
      description: 'Gängige chinesische Schriftzeichen in Kurz- oder Langzeichen umwandeln.',
      keywords: ['Chinesisch-Konverter', 'vereinfachtes Chinesisch', 'traditionelles Chinesisch', '繁简转换'],
    },
    'rmb-convert': {
      name: 'Renminbi-Beträge in Schriftzeichen',
      description: 'Yuan-Beträge für Quittungen und Rechnungen in formellen chinesischen Zahlzeichen schreiben.',
      keywords: ['RMB ausschreiben', 'Yuan in Worten', 'CNY', 'chinesische Finanzzahlen', '人民币大写'],
    },
    pinyin: {
      name: 'Chinesisch in Pinyin',
      description: 'Chinesische Schriftzeichen in Pinyin mit Tonzeichen, mit Tonziffern oder ohne Töne umwandeln.',
      keywords: ['Pinyin-Konverter', 'Hanzi', 'Mandarin', 'Umschrift', '汉字转拼音'],
    },
    relatives: {
      name: 'Chinesische Verwandtschaftsbezeichnungen',
      description: 'Eine Verwandtschaft Schritt für Schritt angeben und die passende chinesische Bezeichnung finden.',
      keywords: ['Verwandtschaftsrechner', 'chinesische Verwandte', 'Anrede in der Familie', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWT-Dekodierer',
      description: 'JWTs dekodieren und Header, Payload und Ablaufstatus anzeigen.',
    },
    'sql-format': {
      name: 'SQL-Formatierer',
      description: 'SQL-Abfragen mit wählbarem Dialekt und Einzug übersichtlich formatieren.',
    },
    'image-format': {
      name: 'Bildformat-Konverter',
      description: 'Bilder direkt auf dem Gerät zwischen PNG, JPEG und WebP umwandeln.',
    },
    'regex-test': {
      name: 'RegEx-Tester',
      description: 'Reguläre Ausdrücke testen und Treffer schon beim Tippen hervorheben.',
    },
    'json-to-ts': {
      name: 'JSON in TypeScript',
      description: 'Aus JSON-Objekten automatisch TypeScript-Interfaces erzeugen.',
    },
    'text-clean': {
      name: 'Textbereinigung',
      description: 'Duplikate entfernen, Zeilen sortieren und Leerzeichen am Zeilenrand löschen.',
    },
    'unicode-convert': {
      name: 'Unicode-Konverter',
      description: 'Text in das Unicode-Format \\uXXXX und wieder zurück umwandeln.',
    },
    'utf8-encode': {
      name: 'UTF-8-Kodierer',
      description: 'Text in hexadezimale UTF-8-Bytes und wieder zurück umwandeln.',
    },
    'hex-encode': {
      name: 'Hex-Kodierer',
      description: 'Text in Hexadezimalwerte und wieder zurück umwandeln.',
    },
    'escape-encode': {
      name: 'Escape-Kodierer',
      description: 'Sonderzeichen wie mit escape() und unescape() in JavaScript kodieren und dekodieren.',
    },
    'js-formatter': {
      name: 'JS/HTML-Formatierer',
      description: 'JavaScript- und HTML-Code übersichtlich formatieren oder minimieren.',
    },
    'css-formatter': {
      name: 'CSS-Formatierer',
      description: 'CSS-Code sauber eingerückt formatieren oder minimieren.',
    },
    'json-escape': {
      name: 'JSON maskieren und minimieren',
      description: 'JSON-Strings maskieren, die Maskierung aufheben und JSON minimieren.',
    },
    'morse-code': {
      name: 'Morsecode',
      description: 'Text in Morsecode und wieder zurück umwandeln und als Ton abspielen.',
    },
    'xml-json': {
      name: 'XML-JSON-Konverter',
      description: 'XML und JSON mitsamt Attributen ineinander umwandeln.',
    },
  },
} satisfies Texts;
