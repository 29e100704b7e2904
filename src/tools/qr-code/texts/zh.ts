import type {Texts} from './en.ts';

export default {
  head: {
    title: '二维码生成器 – 文本、网址转二维码',
    description: '输入文本或网址，在本机生成二维码，并保存为 PNG 图片。',
    keywords: ['二维码生成器', '制作二维码', '网址转二维码', '二维码图片'],
  },
  workspace: '二维码模式',
  tabList: '选择二维码模式',
  plain: {
    tab: '普通二维码',
    hint: '标准二维码，不加密；任何拿到二维码的人都能读取其中的内容。',
    loading: '正在加载普通二维码…',
  },
  vok: {
    tab: 'Vok加密',
    hint: 'Vok二维码采用端到端加密，只有生成收件码的设备可以拆封一次。切换模式会隐藏敏感内容并关闭相机。',
    loading: '正在加载Vok加密功能…',
  },
  form: {
    label: '文本或网址',
    size: '尺寸',
    hint: '输入内容或切换尺寸后会自动生成二维码。',
    failure: '无法生成二维码，请缩短内容后重试。',
    image: '二维码',
    save: '保存二维码',
    share: '分享二维码',
    copy: '复制文本',
  },
} satisfies Texts;
