import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片压缩 – 把照片压缩到指定大小',
    description: '把照片压缩到 200 KB、500 KB、1 MB 或自定义大小以内，也可以自己选择格式和画质。',
    keywords: ['图片压缩', '照片压缩', '压缩到 200 KB', '压缩到 500 KB', '报名照片压缩', '指定大小压缩'],
  },
} satisfies Texts;
