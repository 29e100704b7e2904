import type {Texts} from './en.ts';

export default {
  head: {
    title: '正規表示式測試 – 即時標示比對結果',
    description: '輸入正規表示式與測試文字，符合的部分會隨著輸入即時標示出來。',
    keywords: ['正規表示式', '正規表達式', 'regex 測試', '正規表示式比對'],
  },
  pattern: '正規表示式',
  patternPlaceholder: '例如 \\d{3}-\\d{4}',
  flags: '旗標',
  flagNames: {g: '全域', i: '不分大小寫', m: '多行', s: '點號包含換行'},
  text: '測試文字',
  textPlaceholder: '輸入要測試的文字…',
  matches: '符合項目：{count}',
  noMatch: '沒有符合的項目',
  details: '比對詳情',
  match: '位置 {index}: {text}',
  groups: '群組: [{groups}]',
  timeout: '執行時間超過 250 ms，已中止以免 App 沒有回應。',
  failed: '無法執行此正規表示式。',
} satisfies Texts;
