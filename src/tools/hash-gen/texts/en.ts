const texts = {
  head: {
    title: 'Hash Generator – SHA-1, SHA-256, and SHA-512',
    description: 'Calculate the SHA-1, SHA-256, SHA-384, and SHA-512 hashes of a text on your device.',
    keywords: ['hash generator', 'SHA-256', 'SHA-512', 'SHA-1', 'checksum'],
  },
  placeholder: 'Enter the text to hash…',
  hint: 'All four hashes update when you stop typing.',
  note: 'Processed entirely in your browser — no data leaves your device',
};

export type Texts = typeof texts;
export default texts;
