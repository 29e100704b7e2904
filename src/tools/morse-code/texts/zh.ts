import type {Texts} from './en.ts';

export default {
  head: {
    title: '摩斯密码 – 电码转换与播放',
    description: '把英文字母和数字转为摩斯电码，或把电码还原为文本，还能播放出来听。',
    keywords: ['摩斯密码', '摩尔斯电码', '摩斯密码翻译', '摩斯电码播放'],
  },
} satisfies Texts;
