import type {Texts} from './en.ts';

export default {
  head: {
    title: 'テキスト差分 – 2つの文章を比較',
    description: '2つのテキストを行ごとに比較し、追加された行と削除された行を表示します。',
    keywords: ['テキスト比較', '文章比較', '差分チェック', 'diff'],
  },
} satisfies Texts;
