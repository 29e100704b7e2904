import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR 碼讀取器 – 讀取圖片中的 QR 碼',
    description: '從照片或螢幕截圖讀出 QR 碼裡的文字或連結，圖片只在裝置上處理。',
    keywords: ['QR Code 讀取器', 'QR Code 解碼', '掃描 QR Code 圖片', 'QR Code 辨識'],
  },
  picker: {
    prompt: '拖拽二維碼圖片到此處，或從裝置選擇檔案',
    hint: '支援 JPG、PNG、WebP，最大 25 MB',
    buttonLabel: '選擇二維碼圖片',
  },
  errors: {
    notAnImage: '請選擇包含二維碼的 JPG、PNG 或 WebP 圖片。',
    fileTooLarge: '圖片最大支援 25 MB。',
    tooManyPixels: '每張圖片不得超過 4,000 萬像素。',
    noCode: '沒有識別到二維碼。請使用清晰、完整、對比度較高的圖片再試。',
    unreadable: '無法讀取這張圖片，請選擇未損壞的圖片後重試。',
  },
  reading: '正在識別二維碼…',
  decoded: '二維碼識別成功。',
  preview: '待識別的二維碼圖片',
  resultLabel: '識別內容',
  copy: '複製內容',
  copied: '識別內容已複製。',
  copyFailed: '瀏覽器無法自動複製，請手動選擇下方內容複製。',
  openLink: '開啟識別到的連結',
  privacy: '圖片和識別結果僅在當前瀏覽器中處理，不會上傳到伺服器',
} satisfies Texts;
