/**
 * Holds the English wording and, through `typeof`, sets the shape that the other languages are
 * checked against. A key added here stops them from compiling until they have it as well.
 */
const texts = {
  saveImage: 'Save image',
  shareImage: 'Share image',
  savePdf: 'Save PDF',
  sharePdf: 'Share PDF',
  panel: {
    saving: 'Saving…',
    sharing: 'Sharing…',
    saveFailed: 'Could not save the file. Try again.',
    shareFailed: 'Could not share the file. Try again.',
    shareReady: 'Your file is ready. Tap Share again.',
    unsupported: 'Your device can’t share this format. You can save the file.',
  },
  rename: {
    name: 'File name',
    invalid: 'Use a shorter file name without path symbols or control characters.',
  },
  preview: {
    image: 'Preview image',
    pdf: 'Preview PDF',
    close: 'Close',
    previous: 'Previous',
    next: 'Next',
    page: 'Page {page} of {count}',
    unavailable: 'The preview is unavailable. You can still save or share the file.',
  },
  sharedImages: {
    reading: 'Reading shared images…',
    readFailed:
      'Could not read the shared images. Choose up to 20 images, each up to 25 MiB and 40 megapixels, and 100 MiB in total.',
    otherUses: 'Other uses for the shared originals',
    links: {
      'id-card-a4': 'Place both sides on one A4 page',
      'image-privacy': 'Redact, watermark or stitch',
      'image-compress': 'Compress shared original',
      'image-to-pdf': 'Make a PDF from shared originals',
    },
  },
};

/**
 * Without `as const` each value has the type `string`, not its exact words: `saveImage` may be
 * 'Save image' here and something else in a translation. Only the keys and their nesting are
 * binding.
 */
export type Texts = typeof texts;
export default texts;
