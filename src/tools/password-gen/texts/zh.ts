import type {Texts} from './en.ts';

export default {
  head: {
    title: '密码生成器 – 生成高强度随机密码',
    description: '自选长度和字符类型，在本机生成高强度随机密码。',
    keywords: ['密码生成器', '随机密码', '强密码', '安全密码'],
  },
} satisfies Texts;
