/*
 * Holds the wording of the shared words in traditional Chinese, with terms of its own, such as
 * “跳脫” for escaping, so it can't be made by converting the characters of `zh.ts`.
 */
import type {Texts} from './en.ts';

/**
 * `processedLocally` and `staysOnDevice` read the same here, yet `Texts` demands both.
 */
export default {
  copy: '複製',
  copied: '已複製 ✓',
  clear: '清除',
  swap: '互換',
  encode: {
    label: '編碼',
    inputLabel: '輸入文字',
    placeholder: '輸入要編碼的文字…',
    heading: '編碼結果',
    failure: '編碼失敗',
  },
  decode: {
    label: '解碼',
    heading: '解碼結果',
  },
  result: '結果',
  resultReady: '已顯示結果',
  escape: '跳脫',
  unescape: '取消跳脫',
  escapedInput: '跳脫後的字串',
  liveHint: '輸入時會自動更新結果。',
  blankInput: '請先輸入內容',
  library: {
    loading: '載入中…',
    failed: '工具的部分內容未能載入，請再試一次或重新整理頁面。',
    retry: '再試一次',
    reload: '重新整理頁面',
  },
  processedLocally: '純前端處理，資料不會上傳到伺服器',
  staysOnDevice: '純前端處理，資料不會上傳到伺服器',
} satisfies Texts;
