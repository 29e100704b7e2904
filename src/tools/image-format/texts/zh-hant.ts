import type {Texts} from './en.ts';

export default {
  head: {
    title: '圖片格式轉換 – PNG、JPEG、WebP 轉檔',
    description: '將圖片轉檔為 PNG、JPEG 或 WebP，全部在裝置上完成。',
    keywords: ['圖片轉檔', 'PNG 轉 JPG', 'JPG 轉 WebP', 'WebP 轉 PNG'],
  },
  prompt: '將圖片拖放至此，或從您的裝置選擇檔案',
  hint: '支援 JPEG、PNG、WebP、GIF 和 BMP · 最大 25 MB',
  choose: '選擇圖片',
  tooLarge: '圖片不能超過 25 MB。',
  notAnImage: '請選擇圖片檔案。',
  tooManyPixels: '每張圖片不得超過 4,000 萬像素。',
  failed: '無法轉換這張圖片，請更換圖片或輸出格式後重試。',
  target: '目標格式',
  convert: '轉換',
  originalFormat: '原始格式',
  originalSize: '原始大小',
  converted: '轉換後大小： {format} · {size}',
} satisfies Texts;
