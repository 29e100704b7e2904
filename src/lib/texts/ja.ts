import type {Texts} from './en.ts';

export default {
  copy: 'コピー',
  copied: 'コピー済み ✓',
  clear: 'クリア',
  swap: '入れ替え',
  liveHint: '入力すると結果が自動的に更新されます。',
  blankInput: 'テキストを入力してください',
  processedLocally: 'ブラウザ内で完全に処理されます。サーバーにデータを送信しません',
} satisfies Texts;
