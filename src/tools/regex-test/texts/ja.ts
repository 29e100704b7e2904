import type {Texts} from './en.ts';

export default {
  head: {
    title: '正規表現テスト – 一致箇所をすぐに確認',
    description: '正規表現をテキストに当てはめ、入力しながら一致した部分をハイライトで確認できます。',
    keywords: ['正規表現テスト', '正規表現チェッカー', '正規表現確認', 'regex'],
  },
  pattern: '正規表現',
  patternPlaceholder: '例：\\d{3}-\\d{4}',
  flags: 'フラグ',
  flagNames: {g: 'すべて検索', i: '大文字・小文字を無視', m: '複数行', s: 'ドットが改行に一致'},
  text: 'テスト文字列',
  textPlaceholder: 'テストするテキストを入力…',
  matches: '一致：{count}件',
  noMatch: '一致する箇所はありません',
  details: '一致の詳細',
  match: '位置 {index}: {text}',
  groups: 'グループ: [{groups}]',
  timeout: '処理が250 msを超えたため、アプリが固まらないように中止しました。',
  failed: '正規表現を実行できませんでした。',
} satisfies Texts;
