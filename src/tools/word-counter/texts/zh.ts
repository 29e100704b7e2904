import type {Texts} from './en.ts';

export default {
  head: {
    title: '字数统计 – 字符数、单词数与阅读时间',
    description: '边输入边统计字符数、单词数、句数、段落数和行数，并估算阅读时间。',
    keywords: ['字数统计', '字符数统计', '单词计数', '阅读时间'],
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
