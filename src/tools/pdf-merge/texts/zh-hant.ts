import type {Texts} from './en.ts';

export default {
  head: {
    title: '合併 PDF – 將多份 PDF 併成一份',
    description: '依想要的順序排列多份 PDF，合併成一個檔案，全部在裝置上完成。',
    keywords: ['合併 PDF', 'PDF 合併', '結合 PDF', 'PDF 合併工具'],
  },
  picker: {
    prompt: '拖拽 PDF 到此處，或從裝置選擇檔案',
    hint: '最多 20 個檔案、總計 100 MB、合併後不超過 200 頁',
    buttonLabel: '選擇 PDF 檔案',
  },
  refusals: {
    type: '只能新增 PDF 檔案，請移除其他格式後重試。',
    size: '單個 PDF 最大支援 50 MB。',
    count: '最多可合併 {max} 個 PDF。',
    totalSize: '所有 PDF 的總大小不能超過 100 MB。',
  },
  list: {
    heading: '合併順序',
    summary: '{count} 個檔案 · {size}',
  },
  failures: {
    tooFewFiles: '請至少新增兩個 PDF 檔案。',
    tooManyPages: 'PDF 總頁數不能超過 {max} 頁。',
    unreadable: '無法讀取“{name}”。請移除該檔案後重試；其他檔案和順序已保留。',
    other: '無法生成合併檔案，請檢查可用儲存空間後重試。',
  },
  status: {
    reading: '正在讀取 PDF…',
    writing: '正在生成合併檔案…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: '所有檔案僅在當前瀏覽器中處理，不會上傳到伺服器',
} satisfies Texts;
