import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML Escape and Unescape – Entities Both Ways',
    description: 'Escape text for safe use in HTML, or turn HTML entities back into characters.',
    keywords: ['HTML escape', 'HTML unescape', 'HTML entities', 'prevent XSS'],
  },
  escape: {
    placeholder: '輸入 HTML，例如 <div class="test">',
  },
  unescape: {
    placeholder: '輸入跳脫後的文字，例如 &lt;div&gt;',
  },
} satisfies Texts;
