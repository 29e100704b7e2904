import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR – 一度だけ開けるオフラインQRメッセージ',
    description: '指定した1台のデバイスで一度だけ開けるQRメッセージを、オフラインで送ります。',
    keywords: ['vok', 'オフラインメッセージ', 'ワンタイムQRコード', '受取用QRコード'],
  },
} satisfies Texts;
