import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdownプレビュー – 書きながら表示を確認',
    description: 'Markdownを書くと、整った表示をその場で確認できます。処理はデバイス上で完結します。',
    keywords: ['Markdownプレビュー', 'Markdownエディター', 'Markdown HTML変換', 'マークダウン'],
  },
} satisfies Texts;
