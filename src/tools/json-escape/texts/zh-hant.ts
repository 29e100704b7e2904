import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 跳脫與壓縮 – 跳脫、還原、移除空白',
    description: '將文字跳脫成可放進 JSON 字串的形式、還原跳脫字元，或移除 JSON 中多餘的空白。',
    keywords: ['JSON 跳脫', 'JSON 跳脫字元', 'JSON 壓縮', 'JSON 字串'],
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
