import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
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
