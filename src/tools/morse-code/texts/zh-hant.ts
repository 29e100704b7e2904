import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Turn text into Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
  },
  encode: {
    label: '文字 → 摩斯電碼',
    heading: '摩斯電碼',
  },
  decode: {
    label: '摩斯電碼 → 文字',
    inputLabel: '輸入摩斯電碼',
    placeholder: '輸入摩斯電碼，例如 .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: '解碼後的文字',
    failure: '解碼失敗：輸入的不是有效的摩斯電碼',
  },
  play: '播放',
  stop: '停止',
} satisfies Texts;
