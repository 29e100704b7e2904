import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unixタイムスタンプ変換 – 日時と相互変換',
    description: 'Unixタイムスタンプを日時に、日時をタイムスタンプに変換します。秒とミリ秒の両方に対応しています。',
    keywords: ['Unixタイムスタンプ', 'Unix時間変換', 'エポック秒', 'タイムスタンプ 日時変換'],
  },
} satisfies Texts;
