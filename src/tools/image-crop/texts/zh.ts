import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片裁剪 – 自由裁剪或固定比例',
    description: '拖动框选，自由裁剪或按 1:1、4:3、16:9 裁剪，再保存为 JPEG、PNG 或 WebP。',
    keywords: ['图片裁剪', '照片裁剪', '裁剪图片', '按比例裁剪'],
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
