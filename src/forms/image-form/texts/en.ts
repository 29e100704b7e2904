/**
 * English wording for the image forms, and the object whose keys the other languages are checked
 * against.
 */
const texts = {
  prompt: 'Drop one image here or choose a file from your device',
  hint: 'JPG, PNG, or WebP up to 25 MB',
  choose: 'Choose an image',
  format: 'Output format',
  wrongType: 'Choose a JPG, PNG, or WebP image.',
  tooLarge: 'The image must be 25 MB or smaller.',
  tooManyPixels: 'The image cannot exceed 40 million pixels.',
  unreadable: 'This image could not be read. Choose an undamaged JPG, PNG, or WebP file.',
  processedLocally: 'Your image is processed in this browser and never uploaded',
  otherFormat: 'Your device exported {format} instead.',
};

/**
 * Without `as const` the values count as plain `string`, so a translation must match the keys but
 * not the words.
 */
export type Texts = typeof texts;
export default texts;
