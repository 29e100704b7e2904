const texts = {
  head: {
    title: 'QR Code Reader – Decode a QR Image',
    description: 'Read the text or link in a QR code from a photo or screenshot. The image stays on your device.',
    keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
  },
};

export type Texts = typeof texts;
export default texts;
