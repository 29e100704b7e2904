import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像のサイズ変更 – 幅と高さを変更',
    description: '画像の幅と高さを変更します。アスペクト比を保ったまま調整でき、出力形式も選べます。',
    keywords: ['画像リサイズ', '画像サイズ変更', '画像の縮小', 'ピクセル数変更'],
  },
  width: '幅（ピクセル）',
  height: '高さ（ピクセル）',
  keepAspect: '元のアスペクト比を維持',
  quality: '出力品質： {percent}%',
  resize: '画像をリサイズ',
  resizing: 'サイズ調整中…',
  outOfBounds: '幅と高さはそれぞれ1～12000ピクセル、総画素数は4,000万以下にしてください。',
  failed: '画像のサイズを変更できませんでした。出力サイズを小さくして、もう一度お試しください。',
  preview: '変更後の画像プレビュー',
} satisfies Texts;
