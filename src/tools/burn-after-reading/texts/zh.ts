import type {Texts} from './en.ts';

export default {
  head: {
    title: '阅后即焚 – 5 分钟内有效的一次性链接',
    description: '在本机加密文本，联网生成一次性链接。对方在 5 分钟内用浏览器即可取件，且只能取一次。',
    keywords: ['阅后即焚', '一次性消息', '一次性链接', '临时文本分享', '自毁消息', '取件码'],
  },
} satisfies Texts;
