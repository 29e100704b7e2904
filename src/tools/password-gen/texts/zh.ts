import type {Texts} from './en.ts';

export default {
  head: {
    title: '密码生成器 – 生成高强度随机密码',
    description: '自选长度和字符类型，在本机生成高强度随机密码。',
    keywords: ['密码生成器', '随机密码', '强密码', '安全密码'],
  },
  heading: '生成的密码',
  generating: '正在生成密码…',
  length: '密码长度：{length}',
  symbolSet: '特殊字符范围',
  symbolSets: {
    common: '常用符号（推荐）',
    extended: '扩展符号',
  },
  available: '可用字符：',
  generate: '生成 5 个新密码',
  note: '在浏览器中通过 {call} 生成，密码不会离开你的设备',
} satisfies Texts;
