import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT 解码器 – 查看标头、载荷和有效期',
    description: '在本机解码 JSON Web Token，查看标头、载荷以及是否过期。只解码，不验证签名。',
    keywords: ['JWT 解码', 'JWT 解析', 'JSON Web Token', 'JWT 载荷'],
  },
  token: 'JWT 令牌',
  decode: '解码 JWT',
  empty: '请粘贴 JWT',
  invalid: 'JWT 格式无效',
  expired: '已过期',
  unexpired: '尚未过期',
  unverified: '签名未经验证。',
  header: '标头',
  payload: '载荷',
  signature: '签名',
  privacy: '令牌只在设备上解码。工具不验证签名。',
} satisfies Texts;
