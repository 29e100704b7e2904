const texts = {
  head: {
    title: 'Optical File Transfer – Send Files with QR Codes',
    description:
      'Move a file between two devices without a network: one screen plays QR codes, and the other device’s camera reads them.',
    keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
  },
};

export type Texts = typeof texts;
export default texts;
