import type {Texts} from './en.ts';

export default {
  head: {
    title: '摩斯密码 – 电码转换与播放',
    description: '把英文字母和数字转为摩斯密码，或把摩斯密码还原为文本，还能播放声音。',
    keywords: ['摩斯密码', '摩尔斯电码', '摩斯密码翻译', '摩斯电码播放'],
  },
  encode: {
    label: '文本 → 摩斯密码',
    heading: '摩斯密码',
  },
  decode: {
    label: '摩斯密码 → 文本',
    inputLabel: '输入摩斯密码',
    placeholder: '输入摩斯密码，例如 .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: '解码后的文本',
    failure: '解码失败：输入的不是有效的摩斯密码',
  },
  play: '播放',
  stop: '停止',
} satisfies Texts;
