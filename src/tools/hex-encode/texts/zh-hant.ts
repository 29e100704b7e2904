import type {Texts} from './en.ts';

export default {
  head: {
    title: '十六進位編碼與解碼 – 文字與 Hex 互轉',
    description: '將文字編碼成十六進位，也能將十六進位解碼回原本的文字。',
    keywords: ['十六進位編碼', '十六進位解碼', '文字轉 Hex', 'Hex 轉文字'],
  },
  decode: {
    inputLabel: '十六進位字串',
    placeholder: '輸入十六進位字串，例如 48 65 6C 6C 6F…',
    failure: '解碼失敗：輸入的不是有效的十六進位字串',
  },
} satisfies Texts;
