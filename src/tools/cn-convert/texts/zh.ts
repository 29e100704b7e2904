import type {Texts} from './en.ts';

export default {
  head: {
    title: '繁简转换 – 简体字与繁体字互转',
    description: '在简体中文和繁体中文之间互相转换，两岸不同的常用词也会一并转换。',
    keywords: ['繁简转换', '简体转繁体', '繁体转简体', '繁体字转换'],
  },
  s2t: '简体 → 繁体',
  t2s: '繁体 → 简体',
  simplified: '输入简体中文',
  traditional: '輸入繁體中文',
  help: '输入文字或切换方向后自动转换。',
  result: '转换结果',
  privacy: '纯前端处理，数据不会上传到服务器',
} satisfies Texts;
