import type {Texts} from './en.ts';

export default {
  head: {
    title: '簡体字・繁体字変換 – 中国語の漢字を相互変換',
    description: '中国語のテキストを、簡体字から繁体字へ、繁体字から簡体字へ変換します。',
    keywords: ['中国語変換', '簡体字中国語', '繁体字中国語', '繁简转换'],
  },
  s2t: '簡体字 → 繁体字',
  t2s: '繁体字 → 簡体字',
  simplified: '簡体中文を入力',
  traditional: '繁体中文を入力',
  help: '入力や方向の変更に応じて結果が更新されます。',
  result: '変換テキスト',
  privacy: 'テキストはこのデバイス上でのみ処理されます',
} satisfies Texts;
