import type {Texts} from './en.ts';

export default {
  head: {
    title: 'テキストの整形 – 重複行の削除と並べ替え',
    description: 'リストの重複行や空行を削除し、行頭と行末の空白を取り除いて、行を並べ替えます。',
    keywords: ['重複行削除', '重複削除', '行の並べ替え', '空白削除'],
  },
} satisfies Texts;
