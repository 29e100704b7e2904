import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片裁剪 – 自由裁剪或固定比例',
    description: '拖动框选，自由裁剪或按 1:1、4:3、16:9 裁剪，再保存为 JPEG、PNG 或 WebP。',
    keywords: ['图片裁剪', '照片裁剪', '裁剪图片', '按比例裁剪'],
  },
} satisfies Texts;
