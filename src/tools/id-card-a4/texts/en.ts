/**
 * English wording of the A4 ID card tool, and at the same time the pattern for its translations,
 * since their type is derived from this object. A key added or renamed here therefore changes what
 * `satisfies Texts` asks of them.
 */
const idCardTexts = {
  head: {
    title: 'ID Card on A4',
    description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
    keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
  },
  sides: ['Front', 'Back side'],
  photos: 'Card photos',
  pick: 'Choose photo',
  change: 'Replace',
  shoot: 'Camera',
  swap: 'Swap sides',
  adjust: 'Align corners',
  guide:
    'Drag each dot onto a corner of the card, or tap the dot and then the corner. Use the arrow keys for fine adjustments.',
  corners: ['Top left', 'Top right', 'Bottom right', 'Bottom left'],
  rotate: 'Rotate right',
  preview: 'A4 print preview',
  watermark: 'Purpose watermark (optional)',
  placeholder: 'e.g. For enrollment only',
  print: 'Print on A4 at actual size (100%).',
  measure: 'Each side is 85.60 × 53.98 mm',
  make: 'Create single-page PDF',
  busy: 'Processing…',
  adjustSide: 'Adjust',
  capture: 'Take photo',
  cancel: 'Close camera',
  cameraError: 'Couldn’t open the camera. Check camera permissions or choose an existing photo.',
  readError: 'Choose a supported JPG, PNG, WebP, or HEIC image, up to 25 MiB and 40 megapixels per photo.',
  pdfError: 'Couldn’t create the PDF. Check available memory and try again.',
  needTwo: 'Choose a photo for each side.',
  available: 'Your single-page PDF is ready.',
  readingShared: 'Reading shared photos…',
  sharedError: 'Couldn’t read the shared photos. Choose them again.',
};

/**
 * The wordings widen to `string` and the lists to `string[]`. The type thus fixes the keys, but
 * neither the text nor the number and order of entries in `sides`, `corners` and `keywords`.
 */
export type Texts = typeof idCardTexts;
export default idCardTexts;
