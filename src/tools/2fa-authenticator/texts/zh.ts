import type {Texts} from './en.ts';

export default {
  head: {
    title: '2FA 验证器 – 生成 TOTP 动态验证码',
    description: '用 Base32 密钥或 otpauth 链接生成两步验证所需的动态验证码，全程在本机计算。',
    keywords: ['2FA 验证器', 'TOTP 生成器', '动态验证码', '两步验证', 'otpauth'],
  },
  secret: {
    label: '在此粘贴 2FA 密钥',
    placeholder: '粘贴密钥或 otpauth 链接',
    clear: '清空密钥',
    show: '显示密钥',
    hide: '隐藏密钥',
    help: '粘贴 Base32 密钥或完整的 otpauth 链接，可包含空格、连字符和末尾的“=”。',
    uriHelp: '账号、算法、位数和刷新周期从链接中读取。',
  },
  paste: {
    label: '从剪贴板粘贴',
    failed: '无法读取剪贴板，请长按输入框粘贴。',
    empty: '剪贴板里没有文本',
  },
  privacy: '粘贴密钥即可获得验证码。密钥只保留在当前页面的内存中，不会上传或保存，刷新或离开页面后即清除。',
  settings: {
    heading: '手动设置',
    algorithm: '算法',
    digits: '验证码位数',
    digitsChoice: '{digits} 位',
    period: '刷新周期',
    periodChoice: '{seconds} 秒',
  },
  code: {
    heading: '动态验证码',
    awaited: '输入密钥后立即显示验证码',
    copy: '复制动态验证码',
    copied: '已复制',
    refresh: '{seconds} 秒后刷新',
    digits: '{digits} 位',
  },
  errors: {
    SECRET_TOO_SHORT: '密钥太短，请检查是否复制完整。',
    INVALID_BASE32: '密钥不是有效的 Base32，只能包含 A–Z 和 2–7。',
    INVALID_URI: 'otpauth 链接无效',
    TOTP_ONLY: '本工具只支持基于时间的 TOTP，不支持 HOTP',
    UNSUPPORTED_ALGORITHM: '链接使用了不支持的算法',
    UNSUPPORTED_DIGITS: '链接中的验证码位数必须是 6 位或 8 位',
    INVALID_PERIOD: '链接中的刷新周期必须在 15 到 120 秒之间',
    WEB_CRYPTO_UNAVAILABLE: '当前浏览器无法安全地计算验证码',
  },
  unreadable: '无法读取密钥，请检查输入的内容。',
} satisfies Texts;
