import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片尺寸调整 – 修改宽度和高度',
    description: '修改图片的宽度和高度，可保持原有比例，并选择输出格式。',
    keywords: ['图片尺寸调整', '修改图片尺寸', '图片缩放', '修改图片像素'],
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
