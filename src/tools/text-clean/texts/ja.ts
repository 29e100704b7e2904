import type {Texts} from './en.ts';

export default {
  head: {
    title: 'テキストの整形 – 重複行の削除と並べ替え',
    description: 'リストの重複行や空行を削除し、行頭と行末の空白を取り除いて、行を並べ替えます。',
    keywords: ['重複行削除', '重複削除', '行の並べ替え', '空白削除'],
  },
  inputLabel: '入力テキスト',
  placeholder: 'テキストをここに貼り付けてください。1行ずつ...',
  operationsLabel: '操作',
  operations: {
    dedup: '重複行の削除',
    'sort-asc': 'AからZへ並べ替え',
    'sort-desc': 'ZからAへ並べ替え',
    'remove-empty': '空行の削除',
    trim: '空白のトリム',
    reverse: '行の順序を逆に',
  },
  lineCount: '行数:',
} satisfies Texts;
