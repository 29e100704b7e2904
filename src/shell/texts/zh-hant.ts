import type {Texts} from './en.ts';

export default {
  description: '離線也能處理檔案的日常工具，還能傳送只能開啟一次的 QR 碼訊息。',
  brandLabel: 'Quorvane首頁',
  navigationLabel: '主要導覽',
  tabs: {
    home: '首頁',
    tools: '工具',
    favorites: '收藏',
    settings: '設定',
  },
  addFavorite: '加入收藏',
  removeFavorite: '移出收藏',
  back: '返回進入工具前的頁面',
  shareTool: '分享此工具',
  shareThisTool: '分享這個工具',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: '手動複製此工具連結',
  errorTitle: '出錯了',
  errorMessage: '頁面載入出現問題，請重試。',
  retry: '再試一次',
} satisfies Texts;
