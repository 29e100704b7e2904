import type {Texts} from './en.ts';

export default {
  head: {
    title: '光学ファイル転送 – QRコードでファイルを送る',
    description:
      'ネットワークなしで、2台のデバイス間でファイルを送れます。片方の画面に次々と表示されるQRコードを、もう片方のカメラで読み取ります。',
    keywords: ['オフラインファイル転送', '動くQRコード', 'スマホ転送', 'Webファイル転送', 'ネットワーク不要の転送'],
  },
} satisfies Texts;
