import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片格式转换 – PNG、JPEG、WebP 互转',
    description: '在 PNG、JPEG 和 WebP 之间转换图片格式。全程在本机处理。',
    keywords: ['图片格式转换', 'PNG 转 JPG', 'JPG 转 WebP', 'WebP 转 PNG'],
  },
  prompt: '拖拽图片到此处，或从设备选择文件',
  hint: '支持 JPG、PNG、WebP、GIF、BMP，最大 25 MB',
  choose: '选择图片',
  tooLarge: '图片不能超过 25 MB。',
  notAnImage: '请选择图片文件。',
  tooManyPixels: '图片总像素不能超过 4000 万。',
  failed: '无法转换这张图片，请更换图片或输出格式后重试。',
  target: '目标格式',
  originalFormat: '原始格式',
  originalSize: '原始大小',
  converted: '转换后大小',
} satisfies Omit<Texts, 'convert'>;
