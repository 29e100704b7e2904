import type {Texts} from './en.ts';

export default {
  head: {
    title: '2FA 验证器 – 生成 TOTP 动态验证码',
    description: '用 Base32 密钥或 otpauth 链接生成两步验证所需的动态验证码，全程在本机计算。',
    keywords: ['2FA 验证器', 'TOTP 生成器', '动态验证码', '两步验证', 'otpauth'],
  },
} satisfies Texts;
