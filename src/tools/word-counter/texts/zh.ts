import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Word Counter – Words, Characters and Reading Time',
    description: 'Count the words, characters, sentences and paragraphs of a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
  inputLabel: '粘贴或输入文本',
  placeholder: '在此输入或粘贴文本，统计结果会实时更新…',
  figures: {
    chars: '字符数',
    charsNoSpace: '不含空格',
    words: '单词数',
    sentences: '句子数',
    paragraphs: '段落数',
    lines: '行数',
    readingTime: '阅读时间',
  },
} satisfies Texts;
