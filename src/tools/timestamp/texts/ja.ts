import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unixタイムスタンプ変換 – 日時と相互変換',
    description: 'Unixタイムスタンプを日時に、日時をタイムスタンプに変換します。秒とミリ秒の両方に対応しています。',
    keywords: ['Unixタイムスタンプ', 'Unix時間変換', 'エポック秒', 'タイムスタンプ 日時変換'],
  },
  clock: {
    label: '現在のUnixタイムスタンプ',
    waiting: 'デバイス時間の読み取り中',
  },
  toDate: {
    heading: 'タイムスタンプ → 日期',
    placeholder: 'タイムスタンプを入力（秒またはミリ秒）',
    localTime: '現地時間',
    failure: '無効なタイムスタンプ',
  },
  toTimestamp: {
    heading: '日期 → タイムスタンプ',
    seconds: '秒',
    milliseconds: 'ミリ秒',
    failure: '不正な日付形式です — YYYY-MM-DD HH:mm:ssを使用してください',
  },
  hint: '入力しながら自動で更新',
} satisfies Texts;
