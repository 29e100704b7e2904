import type {Texts} from './en.ts';

export default {
  head: {
    title: '調整圖片尺寸 – 變更寬度與高度',
    description: '輸入新的寬度與高度來縮放圖片，可維持長寬比，也能選擇輸出格式。',
    keywords: ['調整圖片尺寸', '變更圖片大小', '圖片縮放', '照片尺寸'],
  },
  width: '寬度（畫素）',
  height: '高度（畫素）',
  keepAspect: '保持原始寬高比',
  quality: '輸出品質： {percent}%',
  resize: '縮放圖片',
  resizing: '正在縮放…',
  outOfBounds: '寬度與高度都必須介於 1 至 12000 像素，總像素數不得超過 4,000 萬。',
  failed: '圖片縮放失敗，請減小輸出尺寸後重試。',
  preview: '縮放後的圖片預覽',
} satisfies Texts;
