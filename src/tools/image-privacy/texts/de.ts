/*
 * Holds the German wording for the image tool, grouped by the part of the screen or the step it
 * belongs to. It is plain data without logic, and its shape is checked against the type taken from
 * the English texts. Several entries describe what the code does: images are joined from top to
 * bottom, the watermark text is repeated, and the search looks for e-mail addresses, phone numbers
 * and QR codes. When that behaviour changes, the sentences have to be changed by hand.
 */
import type {Texts} from './en.ts';

/**
 * With satisfies, a key that is missing or unknown to Texts fails the type check, not the running
 * page. The mark {n} stands for a number and must keep its exact spelling in a translation, while
 * its place in the sentence may move. The limits in the hint, 20 images of 25 MiB, are written out
 * as words and follow no constant. The scaled note begins with a space and a dot, so that it can
 * follow other text. Under kinds, phone, email and qr are the same names that the search gives its
 * findings.
 */
export default {
  head: {
    title: 'Fotos schwärzen und kombinieren',
    description:
      'Private Angaben schwärzen, ein Textwasserzeichen ergänzen oder Screenshots zu einem Bild zusammenfügen.',
  },
  choose: 'Bilder auswählen',
  change: 'Bilder ändern',
  prompt: 'Wählen Sie ein Bild zum Schwärzen oder für ein Wasserzeichen – oder mehrere zum Zusammenfügen.',
  hint: 'Bis zu 20 Bilder mit je 25 MiB. JPG, PNG, WebP und auf unterstützten Geräten HEIC.',
  selected: {
    one: '{n} Bild ausgewählt',
    other: '{n} Bilder ausgewählt',
  },
  result: 'Bearbeitetes Bild',
  compress: 'Bild komprimieren',
  pdf: 'In PDF umwandeln',
  back: 'Zurück zur Bearbeitung',
  followOnFailed:
    'Das Werkzeug konnte nicht geladen werden. Ihre Änderungen sind noch da: Gehen Sie zurück und speichern Sie das Bild.',
  loader: {
    reading: 'Bilder werden gelesen…',
    tooLarge: 'Diese Bilder sind zu groß für den Editor. Wählen Sie weniger oder kleinere Bilder.',
    unreadable:
      'Ein Bild konnte nicht gelesen werden. Wählen Sie es erneut aus oder wandeln Sie es in PNG oder JPEG um.',
  },
  editor: {
    label: 'Fotoeditor',
    tools: 'Bearbeitungswerkzeuge',
    cannotDraw: 'Diese Größe lässt sich nicht darstellen. Entfernen Sie ein Bild oder kürzen Sie seine Ränder.',
    generate: 'PNG erstellen',
    generating: 'Wird erstellt…',
    reset: 'Zurücksetzen',
    ready: 'Die PNG-Kopie ist fertig. Ihr Original bleibt unverändert.',
    failed: 'Das PNG konnte nicht erstellt werden. Versuchen Sie es mit einem kleineren Bild.',
  },
  tabs: {
    arrange: 'Verbinden',
    redact: 'Schwärzen',
    watermark: 'Wasserzeichen',
  },
  arrange: {
    intro: 'Die Bilder werden von oben nach unten verbunden. Kürzen Sie Ränder, die sich überlappen.',
    moveUp: 'Nach oben',
    moveUpLabel: 'Bild {n} nach oben verschieben',
    moveDown: 'Nach unten',
    moveDownLabel: 'Bild {n} nach unten verschieben',
    remove: 'Entfernen',
    removeLabel: 'Bild {n} entfernen',
    top: 'Oben kürzen (px)',
    bottom: 'Unten kürzen (px)',
  },
  redact: {
    covered: 'Geschwärzte Bereiche: {n}',
    hint: 'Zwei Ecken diagonal antippen oder mit der Maus ziehen.',
    secondCorner: 'Erste Ecke gesetzt. Jetzt die Ecke gegenüber antippen.',
    undo: 'Rückgängig',
    cancelCorner: 'Auswahl aufheben',
  },
  pixelForm: {
    title: 'Nach Koordinaten schwärzen',
    left: 'Links',
    top: 'Oben',
    width: 'Breite',
    height: 'Höhe',
    add: 'Schwärzung hinzufügen',
  },
  watermark: {
    label: 'Text des Wasserzeichens (wird wiederholt)',
    placeholder: 'z. B. Nur für die Wohnungsbewerbung',
  },
  preview: {
    title: 'Vorschau',
    zoom: 'Zoom',
    fitWidth: 'Einpassen',
    viewport: 'Scrollbare Bildvorschau',
    canvas: 'Bearbeitetes Bild',
    scaled: ' · Auf die Höchstgröße verkleinert',
  },
  scan: {
    start: 'Private Daten finden',
    about: 'Findet E-Mails, Rufnummern und QR-Codes im Bild.',
    running: 'Suche auf diesem Gerät…',
    cancel: 'Suche abbrechen',
    failed: 'Die Suche ist fehlgeschlagen. Versuchen Sie es erneut oder markieren Sie die Bereiche von Hand.',
  },
  review: {
    found: 'Prüfen Sie die nummerierten Bereiche: Falsche abwählen, fehlende markieren, dann schwärzen.',
    empty: 'Nichts gefunden. Prüfen Sie die Vorschau und markieren Sie übersehene Bereiche.',
    apply: 'Schwärzen ({n})',
    discard: 'Vorschläge verwerfen',
  },
  kinds: {
    phone: 'Rufnummer',
    email: 'E-Mail',
    qr: 'QR-Code',
    manual: 'Eigener Bereich',
  },
} satisfies Texts;
