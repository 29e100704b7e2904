import type {Texts} from './en.ts';

export default {
  head: {
    title: 'ハッシュ生成 – SHA-1・SHA-256・SHA-512',
    description: 'テキストのSHA-1、SHA-256、SHA-384、SHA-512のハッシュをデバイス上で計算します。',
    keywords: ['ハッシュ生成', 'ハッシュ値計算', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
  placeholder: 'ハッシュ化するテキストを入力…',
  hint: '入力を止めると、4つのハッシュ値が自動で更新されます。',
  note: 'すべてブラウザ内で処理され、データがデバイスの外に送信されることはありません',
} satisfies Texts;
