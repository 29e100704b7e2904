/*
 * Italian wording of the A4 ID card tool, in the informal address, under the same keys as the
 * English texts.
 */
import type {Texts} from './en.ts';

/**
 * `readError` answers for a refused type, a file that is empty or too large, and a photo that
 * fails to load, so it names the formats and both limits at once. `needTwo` is used when the
 * editor is opened with one file as well as with three, which is why it asks for a photo for each
 * side and mentions no number.
 */
export default {
  head: {
    title: 'Documento d’identità su A4',
    description:
      'Allinea fronte e retro di un documento, indica lo scopo in filigrana e stampa a grandezza reale su una pagina A4.',
    keywords: ["carta d'identità", "documento d'identità", 'A4', 'fronte e retro', 'fotocopia', 'PDF', 'watermark'],
  },
  sides: ['Fronte', 'Retro'],
  photos: 'Foto del documento',
  pick: 'Scegli foto',
  change: 'Sostituisci',
  shoot: 'Fotocamera',
  swap: 'Scambia i lati',
  adjust: 'Allinea gli angoli',
  guide:
    'Trascina ogni punto su un angolo del documento, oppure tocca il punto e poi l’angolo. Usa i tasti freccia per le regolazioni fini.',
  corners: ['In alto a sinistra', 'In alto a destra', 'In basso a destra', 'In basso a sinistra'],
  rotate: 'Ruota a destra',
  preview: 'Anteprima di stampa A4',
  watermark: 'Filigrana con lo scopo (facoltativa)',
  placeholder: 'ad es. Solo per l’iscrizione',
  print: 'Stampa su A4 a grandezza reale (100%).',
  measure: 'Ogni lato misura 85,60 × 53,98 mm',
  make: 'Crea PDF di una pagina',
  busy: 'Elaborazione…',
  adjustSide: 'Regola',
  capture: 'Scatta foto',
  cancel: 'Chiudi fotocamera',
  cameraError: 'Impossibile aprire la fotocamera. Controlla le autorizzazioni o scegli una foto esistente.',
  readError: 'Scegli un’immagine JPG, PNG, WebP o HEIC supportata, di massimo 25 MiB e 40 megapixel per foto.',
  pdfError: 'Impossibile creare il PDF. Controlla la memoria disponibile e riprova.',
  needTwo: 'Scegli una foto per ogni lato.',
  available: 'Il PDF di una pagina è pronto.',
  readingShared: 'Lettura delle foto condivise…',
  sharedError: 'Impossibile leggere le foto condivise. Sceglile di nuovo.',
} satisfies Texts;
