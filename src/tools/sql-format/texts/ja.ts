import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL整形 – クエリを読みやすく',
    description: '使っているデータベースのSQLに合わせて、好みのインデントでクエリを整形します。',
    keywords: ['SQL整形', 'SQLフォーマッター', 'SQLフォーマット', 'SQLインデント'],
  },
  inputLabel: 'SQL入力',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: '言語',
  indent: 'インデント',
  indents: {2: '2スペース', 4: '4スペース'},
  keywords: 'キーワード',
  uppercaseKeywords: 'キーワードを大文字に',
  run: {format: 'SQLをフォーマット', minify: 'SQLを最小化'},
  blankInput: 'フォーマットするSQLを入力してください',
  failurePrefix: '',
  unchanged: '安全に空白を削除できませんでした。元のSQLが表示されます。',
  heading: 'SQL結果',
} satisfies Texts;
