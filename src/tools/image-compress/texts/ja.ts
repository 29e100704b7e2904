import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像圧縮 – 写真を指定したサイズ以下に',
    description:
      '写真を200 KB、500 KB、1 MBなど、決めたサイズ以下に圧縮します。JPEG、PNG、WebPの出力を自分で設定することもできます。',
    keywords: [
      '画像圧縮',
      '写真圧縮',
      '200KB以下に圧縮',
      '500KB以下に圧縮',
      '画像サイズを小さく',
      'ファイルサイズ指定',
    ],
  },
} satisfies Texts;
