const texts = {
  head: {
    title: 'QR Code Reader – Decode a QR Image',
    description: 'Read the text or link in a QR code from a photo or screenshot. The image stays on your device.',
    keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
  },
  picker: {
    prompt: 'Drop a QR code image here or choose a file from your device',
    hint: 'JPG, PNG, or WebP up to 25 MB',
    buttonLabel: 'Choose QR code image',
  },
  errors: {
    notAnImage: 'Choose a JPG, PNG, or WebP image that contains a QR code.',
    fileTooLarge: 'The image must be 25 MB or smaller.',
    tooManyPixels: 'The image cannot exceed 40 million pixels.',
    noCode: 'No QR code was found. Try a clear, complete image with stronger contrast.',
    unreadable: 'This image could not be read. Choose an undamaged image and try again.',
  },
  reading: 'Decoding QR code…',
  decoded: 'QR code decoded.',
  preview: 'QR code image to decode',
  resultLabel: 'Decoded content',
  copy: 'Copy content',
  copied: 'Decoded content copied.',
  copyFailed: 'The browser could not copy automatically. Select the decoded text below and copy it manually.',
  openLink: 'Open decoded link',
  privacy: 'The image and decoded content stay in this browser and are never uploaded',
};

export type Texts = typeof texts;
export default texts;
