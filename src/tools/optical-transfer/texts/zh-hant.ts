/*
 * Supplies only the page head in Traditional Chinese, which Texts accepts on its own.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: '光學檔案傳輸 – 用 QR Code 離線傳檔',
    description: '一部裝置連續播放 QR Code，另一部用相機讀取，沒有網路也能傳送檔案。',
    keywords: ['離線檔案傳輸', '動態 QR Code', '手機傳檔', '網頁檔案傳輸', '免網路傳輸'],
  },
} satisfies Texts;
