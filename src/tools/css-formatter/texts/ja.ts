import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS整形 – コードの整形と圧縮',
    description: 'CSSのコードを読みやすいインデントに整形し、圧縮もできます。処理はデバイス上で完結します。',
    keywords: ['CSS整形', 'CSSフォーマッター', 'CSS圧縮', 'CSSフォーマット'],
  },
  inputLabel: 'CSSを入力',
  placeholder: 'ここにCSSコードを貼り付けてください...',
  blankInput: 'CSSを入力してください',
} satisfies Texts;
