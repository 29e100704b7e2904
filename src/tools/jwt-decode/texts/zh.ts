import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT 解码器 – 查看标头、载荷和有效期',
    description: '在本机解码 JSON Web Token，查看标头、载荷以及是否过期。只解码，不验证签名。',
    keywords: ['JWT 解码', 'JWT 解析', 'JSON Web Token', 'JWT 载荷'],
  },
} satisfies Texts;
