import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML 跳脫 – 特殊字元與 HTML 實體互轉',
    description: '將文字中的特殊字元跳脫後放進 HTML，或將 HTML 實體還原成字元。',
    keywords: ['HTML 跳脫', 'HTML 跳脫字元', 'HTML 實體', 'HTML 特殊字元'],
  },
  escape: {
    placeholder: '輸入 HTML，例如 <div class="test">',
  },
  unescape: {
    placeholder: '輸入跳脫後的文字，例如 &lt;div&gt;',
  },
} satisfies Texts;
