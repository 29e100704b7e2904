import type {Texts} from './en.ts';

export default {
  head: {
    title: 'パスワード生成 – 強力なランダムパスワード',
    description:
      '長さと文字の種類を選んで、推測されにくいランダムなパスワードを生成します。デバイス上で作られ、どこにも送信されません。',
    keywords: ['パスワード生成', 'パスワード自動生成', 'ランダムパスワード', '強力なパスワード'],
  },
} satisfies Texts;
