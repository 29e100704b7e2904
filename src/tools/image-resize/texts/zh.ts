import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片尺寸调整 – 修改宽度和高度',
    description: '修改图片的宽度和高度，可保持原有比例，并选择输出格式。',
    keywords: ['图片尺寸调整', '修改图片尺寸', '图片缩放', '修改图片像素'],
  },
} satisfies Texts;
