import type {Texts} from './en.ts';

export default {
  head: {
    title: '字數統計 – 字元數、單字數與閱讀時間',
    description: '貼上文字，立即算出字元、單字、句子、段落與行數，以及大約的閱讀時間。',
    keywords: ['字數統計', '字數計算', '字元數', '閱讀時間'],
  },
} satisfies Texts;
