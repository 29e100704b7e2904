import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 格式化 – 排版、壓縮與驗證',
    description: '格式化、壓縮 JSON 或檢查語法，也能轉成 CSV 或 YAML，全部在裝置上完成。',
    keywords: ['JSON 格式化', 'JSON 排版', 'JSON 驗證', 'JSON 轉 CSV', 'JSON 轉 YAML'],
  },
  modeCaption: '輸出格式',
  modes: {
    pretty: {
      label: '排版',
      description: '縮排排版',
      run: '格式化 JSON',
    },
    minify: {
      label: '壓縮',
      description: '移除空白字元',
      run: '壓縮 JSON',
    },
    csv: {
      label: '轉為 CSV',
      description: '陣列轉表格',
      run: '轉換為 CSV',
    },
    yaml: {
      label: '轉為 YAML',
      description: 'YAML 格式',
      run: '轉換為 YAML',
    },
  },
  inputLabel: '輸入 JSON',
  loadSample: '載入範例',
  blankInput: '請輸入 JSON 內容',
  syntaxErrorPrefix: 'JSON 語法錯誤：',
  heading: '輸出',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'null 無法轉為 CSV 資料列，請移除陣列中的 null 元素。',
  },
} satisfies Texts;
