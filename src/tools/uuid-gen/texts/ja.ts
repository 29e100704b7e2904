import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID生成 – ランダムなv4をまとめて作成',
    description: 'ランダムなUUID（バージョン4）を一度に最大50件生成します。ハイフンなしや大文字の形式も選べます。',
    keywords: ['UUID生成', 'GUID生成', 'UUID v4', 'UUID一括生成'],
  },
  heading: '生成されたUUID',
  copyAll: 'すべてコピー',
  generating: 'UUIDを生成中…',
  formats: {
    default: '標準',
    'no-dash': 'ハイフンなし',
    upper: '大文字',
  },
  count: '数値: {count}',
  generate: '生成 {count} 新しいUUID',
  note: 'ブラウザ内で {call} を使用して生成しました',
} satisfies Texts;
