import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 編碼與解碼 – 支援中文與表情符號',
    description: '將文字編碼成 Base64，或解碼回原本的文字，中文與表情符號都不會變成亂碼，全部在裝置上完成。',
    keywords: ['Base64 編碼', 'Base64 解碼', '文字轉 Base64', 'Base64 轉文字'],
  },
  encode: {
    label: '編碼',
    inputLabel: '輸入文字',
    placeholder: '輸入要編碼的文字…',
    heading: '編碼結果',
    failure: '編碼失敗',
  },
  decode: {
    label: '解碼',
    inputLabel: 'Base64 字串',
    placeholder: '輸入要解碼的 Base64 字串…',
    heading: '解碼結果',
    failure: '解碼失敗：輸入的不是有效的 Base64 字串',
  },
} satisfies Texts;
