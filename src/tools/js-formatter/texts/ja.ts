import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS・HTML整形 – コードの整形と圧縮',
    description: 'JavaScriptとHTMLのコードを整形・圧縮します。処理はデバイス上で完結します。',
    keywords: ['JavaScript整形', 'HTML整形', 'JavaScriptフォーマッター', 'JavaScript圧縮'],
  },
} satisfies Texts;
