import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像リサイズ – 幅と高さを変更',
    description: '画像の幅と高さを変更します。縦横比を保ったまま調整でき、出力形式も選べます。',
    keywords: ['画像リサイズ', '画像サイズ変更', '画像の縮小', 'ピクセル数変更'],
  },
} satisfies Texts;
