import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
  escape: {
    placeholder: '貼上要跳脫的文字…',
  },
  unescape: {
    placeholder: '貼上跳脫後的字串…',
  },
  compress: {
    label: '壓縮',
    inputLabel: '輸入 JSON',
    placeholder: '貼上要壓縮的 JSON…',
  },
  failure: '處理失敗，請檢查輸入內容',
} satisfies Texts;
