import type {Texts} from './en.ts';

export default {
  head: {
    title: '字數統計 – 字元數、單字數與閱讀時間',
    description: '貼上文字，立即算出字元、單字、句子、段落與行數，以及大約的閱讀時間。',
    keywords: ['字數統計', '字數計算', '字元數', '閱讀時間'],
  },
  inputLabel: '貼上或輸入文字',
  placeholder: '在這裡輸入或貼上文字，統計結果會實時更新...',
  figures: {
    chars: '字元',
    charsNoSpace: '不含空格',
    words: '單字',
    sentences: '句子',
    paragraphs: '段落',
    lines: '行數',
    readingTime: '閱讀時間',
  },
} satisfies Texts;
