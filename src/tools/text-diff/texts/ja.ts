import type {Texts} from './en.ts';

export default {
  head: {
    title: 'テキスト差分 – 2つの文章を比較',
    description: '2つのテキストを行ごとに比較し、追加された行と削除された行を表示します。',
    keywords: ['テキスト比較', '文章比較', '差分チェック', 'diff'],
  },
  original: {label: '元のテキスト', placeholder: '元のテキストを貼り付け…'},
  changed: {label: '変更後のテキスト', placeholder: '変更後のテキストを貼り付け…'},
  hint: 'どちらかを編集すると、比較結果が自動で更新されます。',
  clearBoth: '両方をクリア',
  tooManyLines: '比較できるのはそれぞれ1,000行までです。',
} satisfies Texts;
