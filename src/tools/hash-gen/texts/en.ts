const texts = {
  head: {
    title: 'Hash Generator – SHA-1, SHA-256, and SHA-512',
    description: 'Calculate the SHA-1, SHA-256, SHA-384, and SHA-512 hashes of a text on your device.',
    keywords: ['hash generator', 'SHA-256', 'SHA-512', 'SHA-1', 'checksum'],
  },
};

export type Texts = typeof texts;
export default texts;
