import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8 編碼與解碼 – 文字與位元組互轉',
    description: '以十六進位顯示文字的 UTF-8 位元組，也能將位元組解碼回文字。',
    keywords: ['UTF-8 編碼', 'UTF-8 解碼', '文字轉位元組', 'UTF-8 十六進位'],
  },
  decode: {
    inputLabel: 'UTF-8 位元組序列',
    placeholder: '輸入十六進位位元組，例如 48 65 6C 6C 6F…',
    failure: '解碼失敗：輸入的不是有效的 UTF-8 位元組序列',
  },
} satisfies Texts;
