import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Resize Image – Change Width and Height',
    description: 'Change the width and height of an image, keep its proportions and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
  width: '寬度（畫素）',
  height: '高度（畫素）',
  keepAspect: '保持原始寬高比',
  quality: '輸出質量： {percent}%',
  resize: '縮放圖片',
  resizing: '正在縮放…',
  outOfBounds: '寬度與高度都必須介於 1 至 12000 像素，總像素數不得超過 4,000 萬。',
  failed: '圖片縮放失敗，請減小輸出尺寸後重試。',
  preview: '縮放後的圖片預覽',
} satisfies Texts;
