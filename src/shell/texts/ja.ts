import type {Texts} from './en.ts';

export default {
  description: 'ファイルを扱う毎日の作業に使えるオフラインツール集です。一度だけ開けるQRメッセージも送れます。',
  brandLabel: 'Quorvaneのホームページ',
  navigationLabel: 'メインナビゲーション',
  tabs: {
    home: 'ホーム',
    tools: 'ツール',
    favorites: 'お気に入り',
    settings: '設定',
  },
  addFavorite: 'お気に入りに追加',
  removeFavorite: 'お気に入りから削除',
  back: 'このツールを開いたページに戻る',
  shareTool: 'ツールを共有',
  shareThisTool: 'このツールを共有',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'このツールのリンクを手動でコピー',
  errorTitle: 'エラーが発生しました',
  errorMessage: 'ページの読み込みに失敗しました。もう一度試してください。',
  retry: '再試行',
} satisfies Texts;
