import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown 預覽 – 一邊撰寫一邊看結果',
    description: '撰寫 Markdown 的同時就能看到排版結果，文字只在裝置上處理。',
    keywords: ['Markdown 預覽', 'Markdown 編輯器', 'Markdown 轉 HTML', 'Markdown 檢視器'],
  },
  loadSample: '載入範例',
  copy: '複製 HTML',
  copied: '已複製 ✓',
  placeholder: '請在此輸入您的 Markdown 內容...',
  preview: '預覽',
  emptyHint: '預覽將顯示於此…',
  imageMarker: '未載入外部圖片',
  failed: '無法預覽這段文字，請縮短後再試。',
} satisfies Texts;
