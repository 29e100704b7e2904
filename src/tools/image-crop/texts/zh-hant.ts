import type {Texts} from './en.ts';

export default {
  head: {
    title: '裁切圖片 – 自由裁切或固定長寬比',
    description: '拖曳選取範圍，自由裁切或固定為 1:1、4:3、16:9，再儲存為 JPEG、PNG 或 WebP。',
    keywords: ['裁切圖片', '照片裁切', '圖片裁剪', '長寬比'],
  },
  caption: '拖動選擇裁剪區域',
  area: '圖片裁剪區域，可拖動選擇；也可使用下方數值輸入框',
  aspectRatio: '寬高比',
  free: '自由',
  width: 'Width',
  height: 'Height',
  crop: '裁剪圖片',
  cropping: '正在裁剪…',
  failed: '圖片裁剪失敗，請重新選擇裁剪區域後再試。',
  preview: '裁剪後的圖片預覽',
} satisfies Texts;
