import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Resize Image – Change Width and Height',
    description: 'Change the width and height of an image, keep its proportions and choose the output format.',
    keywords: ['resize image', 'change image size', 'image resizer', 'image dimensions'],
  },
  width: '宽度（像素）',
  height: '高度（像素）',
  keepAspect: '保持原始宽高比',
  quality: '输出质量：{percent}%',
  resize: '缩放图片',
  resizing: '正在缩放…',
  outOfBounds: '宽高需为 1–12000 之间的整数，且总像素不能超过 4000 万。',
  failed: '图片缩放失败，请减小输出尺寸后重试。',
  preview: '缩放后的图片预览',
} satisfies Texts;
