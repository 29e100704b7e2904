import type {Texts} from './en.ts';

export default {
  head: {
    title: '繁简转换 – 简体字与繁体字互转',
    description: '在简体中文和繁体中文之间互相转换，两岸不同的常用词也会一并转换。',
    keywords: ['繁简转换', '简体转繁体', '繁体转简体', '繁体字转换'],
  },
} satisfies Texts;
