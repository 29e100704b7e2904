import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 編碼與解碼 – 支援中文與表情符號',
    description: '將文字編碼成 Base64，或解碼回原本的文字，中文與表情符號都不會變成亂碼，全部在裝置上完成。',
    keywords: ['Base64 編碼', 'Base64 解碼', '文字轉 Base64', 'Base64 轉文字'],
  },
  decode: {
    inputLabel: 'Base64 字串',
    placeholder: '輸入要解碼的 Base64 字串…',
    failure: '解碼失敗：輸入的不是有效的 Base64 字串',
  },
} satisfies Texts;
