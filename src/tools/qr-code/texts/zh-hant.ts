import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR Code 產生器 – 製作並儲存為 PNG',
    description: '輸入文字或網址，直接在裝置上製作 QR Code，並儲存為 PNG 圖片。',
    keywords: ['QR Code 產生器', 'QR Code 製作', '網址轉 QR Code', 'QR 碼'],
  },
} satisfies Texts;
