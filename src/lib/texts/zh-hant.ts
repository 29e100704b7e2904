import type {Texts} from './en.ts';

export default {
  copy: '複製',
  copied: '已複製 ✓',
  clear: '清除',
  swap: '互換',
  liveHint: '輸入時會自動更新結果。',
  blankInput: '請先輸入內容',
  processedLocally: '純前端處理，資料不會上傳到伺服器',
} satisfies Texts;
