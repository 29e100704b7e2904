import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML Escape and Unescape – Entities Both Ways',
    description: 'Escape text for safe use in HTML, or turn HTML entities back into characters.',
    keywords: ['HTML escape', 'HTML unescape', 'HTML entities', 'prevent XSS'],
  },
  escape: {
    placeholder: '输入 HTML，例如 <div class="test">',
  },
  unescape: {
    placeholder: '输入转义后的文本，例如 &lt;div&gt;',
  },
} satisfies Texts;
