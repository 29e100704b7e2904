import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdownプレビュー – 書きながら表示を確認',
    description: 'Markdownを書くと、整った表示をその場で確認できます。処理はデバイス上で完結します。',
    keywords: ['Markdownプレビュー', 'Markdownエディター', 'Markdown HTML変換', 'マークダウン'],
  },
  loadSample: '例をロード',
  copy: 'HTMLをコピー',
  copied: 'コピー済み ✓',
  placeholder: 'Markdownを入力してください...',
  preview: 'プレビュー',
  emptyHint: 'ここにプレビューが表示されます…',
  imageMarker: '外部画像は読み込まれませんでした',
  failed: 'このテキストはプレビューできません。短くしてお試しください。',
} satisfies Texts;
