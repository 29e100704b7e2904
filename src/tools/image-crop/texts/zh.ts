import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Crop Image – Free or Fixed Aspect Ratio',
    description: 'Drag to crop a picture freely or to 1:1, 4:3 and other ratios, and save it in the format you need.',
    keywords: ['crop image', 'image cropper', 'crop photo', 'aspect ratio'],
  },
  caption: '拖动选择裁剪区域',
  area: '图片裁剪区域，可拖动选择；也可使用下方数值输入框',
  aspectRatio: '宽高比',
  free: '自由',
  width: '宽度',
  height: '高度',
  crop: '裁剪图片',
  cropping: '正在裁剪…',
  failed: '图片裁剪失败，请重新选择裁剪区域后再试。',
  preview: '裁剪后的图片预览',
} satisfies Texts;
