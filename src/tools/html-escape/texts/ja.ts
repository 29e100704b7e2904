import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTMLエスケープ – 特殊文字とエンティティを相互変換',
    description: 'テキストをHTMLに安全に埋め込めるようエスケープし、エンティティを元の文字にも戻せます。',
    keywords: ['HTMLエスケープ', 'HTMLアンエスケープ', 'HTMLエンティティ', 'HTML特殊文字'],
  },
} satisfies Texts;
