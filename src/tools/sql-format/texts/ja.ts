import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL整形 – クエリを読みやすく',
    description: '使っているデータベースのSQLに合わせて、好みのインデントでクエリを整形します。',
    keywords: ['SQL整形', 'SQLフォーマッター', 'SQLフォーマット', 'SQLインデント'],
  },
} satisfies Texts;
