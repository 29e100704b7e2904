import type {Texts} from './en.ts';

export default {
  head: {
    title: 'パスワード生成 – 強力なランダムパスワード',
    description:
      '長さと文字の種類を選んで、推測されにくいランダムなパスワードを生成します。デバイス上で作られ、どこにも送信されません。',
    keywords: ['パスワード生成', 'パスワード自動生成', 'ランダムパスワード', '強力なパスワード'],
  },
  heading: '生成されたパスワード',
  generating: 'パスワードを生成中…',
  length: 'パスワードの長さ：{length}',
  symbolSet: '記号の種類',
  symbolSets: {
    common: 'よく使われる記号（推奨）',
    extended: '拡張記号',
  },
  available: '使用する記号：',
  generate: '新しいパスワードを5個生成',
  note: 'ブラウザ内で {call} を使って生成します。パスワードがデバイスの外に送信されることはありません',
} satisfies Texts;
