import type {Texts} from './en.ts';

export default {
  head: {
    title: '中国語をピンインに変換 – 声調記号や番号を選択',
    description: '中国語の漢字をピンインに変換します。声調記号付き、声調番号付き、声調なしから選べます。',
    keywords: ['ピンイン変換', '漢字', '標準中国語', 'ローマ字表記', '汉字转拼音'],
  },
  formats: '出力形式',
  tone: '声調記号',
  number: '声調番号',
  plain: '声調なし',
  input: '漢字を入力',
  convert: 'ピンインに変換',
  result: 'ピンイン結果',
  privacy: 'テキストはこのデバイス上でのみ処理されます',
} satisfies Texts;
