/*
 * Holds the Japanese wording of the shared words, with requests in the polite “ください” form, and
 * takes nothing but its shape from the English file.
 */
import type {Texts} from './en.ts';

/**
 * The type check compares keys, not meaning, so a text left in English would pass unnoticed.
 */
export default {
  copy: 'コピー',
  copied: 'コピー済み ✓',
  clear: 'クリア',
  swap: '入れ替え',
  encode: {
    label: 'エンコード',
    inputLabel: '入力テキスト',
    placeholder: 'エンコードするテキストを入力…',
    heading: 'エンコード結果',
    failure: 'エンコードできませんでした',
  },
  decode: {
    label: 'デコード',
    heading: 'デコード結果',
  },
  result: '結果',
  resultReady: '結果が表示されました',
  escape: 'エスケープ',
  unescape: 'アンエスケープ',
  escapedInput: 'エスケープされた文字列',
  liveHint: '入力すると結果が自動的に更新されます。',
  blankInput: 'テキストを入力してください',
  library: {
    loading: '読み込み中…',
    failed: 'ツールの一部を読み込めませんでした。再試行するか、ページを再読み込みしてください。',
    retry: '再試行',
    reload: 'ページを再読み込み',
  },
  processedLocally: 'ブラウザ内で完全に処理されます。サーバーにデータを送信しません',
  staysOnDevice: 'すべてブラウザ内で処理し、ファイルは外部に送信しません。',
} satisfies Texts;
