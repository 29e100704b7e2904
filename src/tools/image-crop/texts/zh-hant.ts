import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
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
