import type {Texts} from './en.ts';

export default {
  home: {
    title: ['日常小工具，', '打开就能用。'],
    intro: '统计字数、压缩图片、整理 PDF、格式化代码。',
    offline: '核心功能离线可用',
    local: '文件在本机处理',
    tools: '个工具',
    messageTitle: '发送一次性消息',
    messageText: '发一个只能打开一次的链接，或给指定设备发离线二维码。',
    transferTitle: '光传文件',
    transferText: '用摄像头对准另一台设备的屏幕，就能把文件传过来。',
  },
  favorites: {
    title: '收藏',
    intro: '收藏保存在本机，点按星标即可添加或取消。',
  },
  settings: {
    title: '设置',
    intro: '核心功能离线也能用。',
    language: '语言',
    network: '网络',
    networkText: '生成一次性链接需要联网',
    data: '数据',
    dataText: '文件处理和一次性消息加密都在本机完成',
    keys: 'Vok 钥匙',
    keysText: '每个收件码的钥匙都由本机保护，并在密信拆封后删除',
    help: '帮助与信息',
    website: '官网与在线工具',
    websiteText: '在浏览器中打开，需要联网',
    privacy: '隐私说明',
    privacyText: '本机处理、Vok密信与一次性链接',
    about: '关于 Quorvane',
    aboutText: '产品原则与更新方式',
    version: '版本 {version} · 多语言离线版',
  },
  notFound: {
    title: '页面未找到',
    text: '你要访问的页面不存在。',
    home: '返回首页',
  },
  messages: {
    title: '一次性消息',
    intro: '给指定设备发送离线二维码密信，或生成一个链接，让对方在网页上打开。',
    description: '给指定设备发送离线二维码密信，或生成可在网页上取件的一次性链接。',
  },
} satisfies Texts;
