import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML 转义 – 特殊字符与 HTML 实体互转',
    description: '转义文本中的特殊字符，方便放入 HTML，也能把 HTML 实体还原为字符。',
    keywords: ['HTML 转义', 'HTML 反转义', 'HTML 实体', '防范 XSS'],
  },
  escape: {
    placeholder: '输入 HTML，例如 <div class="test">',
  },
  unescape: {
    placeholder: '输入转义后的文本，例如 &lt;div&gt;',
  },
} satisfies Texts;
