import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML 與 JSON 互轉 – 連同屬性一起轉換',
    description: '將 XML 轉成 JSON，或將 JSON 轉成 XML，屬性也會保留，資料只在裝置上處理。',
    keywords: ['XML 轉 JSON', 'JSON 轉 XML', 'XML 轉換器', 'XML 屬性'],
  },
  input: '輸入 {format}',
  convert: '轉換',
  output: '{format} 輸出',
  failed: '轉換失敗：{reason}',
  checkInput: '請檢查輸入內容',
} satisfies Texts;
