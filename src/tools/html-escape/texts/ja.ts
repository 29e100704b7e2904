import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTMLエスケープ – 特殊文字とエンティティを相互変換',
    description: 'テキストをHTMLに安全に埋め込めるようエスケープし、エンティティを元の文字にも戻せます。',
    keywords: ['HTMLエスケープ', 'HTMLアンエスケープ', 'HTMLエンティティ', 'HTML特殊文字'],
  },
  escape: {
    placeholder: 'HTMLを入力（例：<div class="test">）',
  },
  unescape: {
    placeholder: 'エスケープされたテキストを入力（例：&lt;div&gt;）',
  },
} satisfies Texts;
