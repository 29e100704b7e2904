import type {Texts} from './en.ts';

export default {
  head: {
    title: '二维码识别器 – 读取图片中的二维码',
    description: '从照片或截图中识别二维码，读出其中的文本或链接。图片在本机处理。',
    keywords: ['二维码识别', '二维码解码', '图片扫码', '二维码解析'],
  },
} satisfies Texts;
