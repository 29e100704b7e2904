import type {Texts} from './en.ts';

export default {
  head: {
    title: '裁切圖片 – 自由裁切或固定長寬比',
    description: '拖曳選取範圍，自由裁切或固定為 1:1、4:3、16:9，再儲存為 JPEG、PNG 或 WebP。',
    keywords: ['裁切圖片', '照片裁切', '圖片裁剪', '長寬比'],
  },
} satisfies Texts;
