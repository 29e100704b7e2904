import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
  inputLabel: '貼上或輸入文字',
  placeholder: '在這裡輸入或貼上文字，統計結果會實時更新...',
  figures: {
    chars: '字元',
    charsNoSpace: '無空格',
    words: '單字',
    sentences: '句子',
    paragraphs: '段落',
    lines: '行數',
    readingTime: '閱讀時間',
  },
} satisfies Texts;
