import type {Texts} from './en.ts';

export default {
  head: {
    title: '分割 PDF – 逐頁分割或擷取頁面範圍',
    description: '將 PDF 分割成單頁或指定的頁面範圍，再一起儲存為 ZIP 檔，全部在裝置上完成。',
    keywords: ['分割 PDF', 'PDF 分割', '擷取 PDF 頁面', 'PDF 拆頁'],
  },
  picker: {
    prompt: '拖拽一個 PDF 到此處，或從裝置選擇檔案',
    hint: '最大 50 MB、最多 200 頁',
    buttonLabel: '選擇 PDF 檔案',
  },
  summary: '{pageCount} 頁 · {size}',
  method: {
    legend: '拆分方式',
    pages: '每一頁單獨儲存',
    ranges: '按頁碼範圍拆分',
  },
  ranges: {
    label: '頁碼範圍',
    placeholder: '例如：1-3,5,8-10',
    help: '每個逗號分隔的範圍會生成一個 PDF，最後打包為 ZIP。',
  },
  refusals: {
    type: '請選擇 PDF 檔案。',
    size: 'PDF 最大支援 50 MB。',
    tooManyPages: 'PDF 不能超過 {maxPages} 頁。',
    unreadable: '無法讀取這個 PDF。檔案可能已加密、損壞或格式不受支援。',
  },
  status: {
    reading: '正在讀取 PDF…',
    pages: '正在逐頁拆分…',
    ranges: '正在提取指定頁碼…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: '請輸入 1 至 {pageCount} 之間的頁碼，例如 1-3,5,8-10。',
    other: '無法拆分這個 PDF，請重新選擇檔案後再試。',
  },
  save: '儲存 ZIP',
  share: '分享 ZIP',
  note: 'PDF 僅在當前瀏覽器中處理，不會上傳到伺服器',
} satisfies Texts;
