import type {Texts} from './en.ts';

export default {
  head: {
    title: '文字数カウント – 空白なしの文字数・単語数・行数も',
    description: 'テキストの文字数を、空白ありと空白なしで数えます。単語数、行数、段落数、読了時間の目安も表示します。',
    keywords: ['文字数カウント', '文字数チェック', '単語数カウント', '行数カウント'],
  },
  inputLabel: 'テキストを貼り付けまたは入力',
  placeholder: 'テキストを入力または貼り付けください — 統計はリアルタイムで更新されます...',
  figures: {
    chars: '文字数',
    charsNoSpace: 'スペースなし',
    words: '単語数',
    sentences: '文数',
    paragraphs: '段落数',
    lines: '行数',
    readingTime: '読書時間',
  },
} satisfies Texts;
