/*
 * Wording for the image forms in traditional Chinese characters, checked against the English keys.
 */
import type {Texts} from './en.ts';

/**
 * 4,000 萬 is 4,000 × 10,000, the same 40 million pixels.
 */
export default {
  prompt: '拖拽一張圖片到此處，或從裝置選擇檔案',
  hint: '支援 JPG、PNG、WebP，最大 25 MB',
  choose: '選擇圖片',
  format: '輸出格式',
  wrongType: '請選擇 JPG、PNG 或 WebP 圖片。',
  tooLarge: '圖片最大支援 25 MB。',
  tooManyPixels: '每張圖片不得超過 4,000 萬像素。',
  unreadable: '無法讀取這張圖片，請選擇未損壞的 JPG、PNG 或 WebP 檔案。',
  processedLocally: '圖片僅在當前瀏覽器中處理，不會上傳到伺服器',
  otherFormat: '當前裝置已改為輸出 {format}。',
} satisfies Texts;
