import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hex Encoder and Decoder – Text to Hexadecimal',
    description: 'Turn text into hexadecimal and hexadecimal back into text.',
    keywords: ['hex encoder', 'hex decoder', 'text to hex', 'hex to text'],
  },
  decode: {
    inputLabel: '十六進位字串',
    placeholder: '輸入十六進位字串，例如 48 65 6C 6C 6F…',
    failure: '解碼失敗：輸入的不是有效的十六進位字串',
  },
} satisfies Texts;
