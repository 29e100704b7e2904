import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR – 只能開啟一次的離線密訊',
    description: '不需要網路，用 QR Code 將加密訊息傳給指定的裝置，對方只能開啟一次。',
    keywords: ['Vok QR', '離線訊息', '一次性 QR Code', '收件 QR Code'],
  },
} satisfies Texts;
