import type {Texts} from './en.ts';

export default {
  head: {
    title: '圖片轉 PDF – 支援 JPG、PNG 與 WebP',
    description: '排好 JPG、PNG 或 WebP 圖片的順序，儲存成一份 PDF，全部在裝置上完成。',
    keywords: ['圖片轉 PDF', 'JPG 轉 PDF', 'PNG 轉 PDF', '照片轉 PDF'],
  },
  picker: {
    prompt: '拖拽圖片到此處，或從裝置選擇檔案',
    hint: '支援的裝置可使用 JPG、PNG、WebP 及 HEIC。 最多 20 張圖片，合計上限為 100 MB 和 8,000 萬像素。',
    buttonLabel: '選擇圖片',
  },
  refusals: {
    type: '請選擇 JPG、PNG、WebP 或裝置支援的 HEIC 圖片。',
    size: '單張圖片最大支援 25 MB。',
    count: '最多可新增 {limit} 張圖片。',
    totalSize: '所有圖片的總大小不能超過 100 MB。',
  },
  list: {
    heading: '頁面順序',
    summary: '{count} 張 · {size}',
  },
  pageSize: {
    label: '頁面尺寸',
    a4: 'A4（自動橫豎版）',
    original: '跟隨圖片尺寸',
  },
  margin: {
    label: '頁面留白',
    none: '無留白',
    small: '小',
    large: '大',
  },
  create: '生成 PDF',
  creating: '正在生成…',
  status: {
    converting: '正在轉換圖片…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: '每張圖片不得超過 4,000 萬像素。',
    totalPixels: '圖片合計不得超過 8,000 萬像素。',
    unreadable: '無法讀取“{name}”。請移除該圖片後重試；其他圖片和順序已保留。',
    other: '無法生成 PDF，請檢查可用儲存空間後重試。',
  },
  note: '圖片僅在當前瀏覽器中處理，不會上傳到伺服器',
} satisfies Texts;
