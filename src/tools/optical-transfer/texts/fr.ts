import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Optical File Transfer – Send Files by QR Stream',
    description:
      'Move a file between two devices without any network: one screen plays QR codes, the other device’s camera reads them.',
    keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
  },
} satisfies Texts;
