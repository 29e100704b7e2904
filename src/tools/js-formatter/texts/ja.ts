import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS・HTML整形 – コードの整形と圧縮',
    description: 'JavaScriptとHTMLのコードを整形・圧縮します。処理はデバイス上で完結します。',
    keywords: ['JavaScript整形', 'HTML整形', 'JavaScriptフォーマッター', 'JavaScript圧縮'],
  },
  inputLabel: '入力 {name} コード',
  placeholder: '{name}のコードをここに貼り付けてください...',
  blankInput: 'コードを入力してください',
  unchanged: '安全にスペースを削除できませんでした。元のコードが表示されます。',
} satisfies Texts;
