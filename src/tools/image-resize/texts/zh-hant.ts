import type {Texts} from './en.ts';

export default {
  head: {
    title: '調整圖片尺寸 – 變更寬度與高度',
    description: '輸入新的寬度與高度來縮放圖片，可維持長寬比，也能選擇輸出格式。',
    keywords: ['調整圖片尺寸', '變更圖片大小', '圖片縮放', '照片尺寸'],
  },
} satisfies Texts;
