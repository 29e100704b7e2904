import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML・JSON変換 – 双方向に対応',
    description: 'XMLをJSONに、JSONをXMLに、属性も含めて変換します。処理はデバイス上で完結します。',
    keywords: ['XML JSON変換', 'JSON XML変換', 'XML変換', 'XML属性'],
  },
  input: '{format}入力',
  convert: '変換',
  output: '{format}出力',
  failed: '変換に失敗しました：{reason}',
  checkInput: '入力内容を確認してください',
} satisfies Texts;
