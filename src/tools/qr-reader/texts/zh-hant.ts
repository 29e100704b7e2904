import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR Code 讀取器 – 讀取圖片中的 QR Code',
    description: '從照片或螢幕截圖讀出 QR Code 裡的文字或連結，圖片只在裝置上處理。',
    keywords: ['QR Code 讀取器', 'QR Code 解碼', '掃描 QR Code 圖片', 'QR Code 辨識'],
  },
} satisfies Texts;
