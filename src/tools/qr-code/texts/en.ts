const texts = {
  head: {
    title: 'QR Code Generator – Save as PNG',
    description:
      'Turn text or a web address into a QR code and save it as a PNG image. The code is created on your device.',
    keywords: ['QR code generator', 'create QR code', 'QR code PNG', 'URL to QR code'],
  },
};

export type Texts = typeof texts;
export default texts;
