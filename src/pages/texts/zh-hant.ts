import type {Texts} from './en.ts';

export default {
  home: {
    title: ['每天用得到的工具，', '隨開即用。'],
    intro: '計算字數、壓縮圖片、整理 PDF、格式化程式碼。',
    offline: '主要功能可離線使用',
    local: '檔案在裝置上處理',
    tools: '項工具',
    messageTitle: '傳送一次性訊息',
    messageText: '建立只能開啟一次的連結，或用 QR 碼離線傳給指定裝置。',
    transferTitle: '光學檔案傳輸',
    transferText: '將相機對準另一部裝置的螢幕，就能接收檔案。',
  },
  favorites: {
    title: '收藏',
    intro: '收藏會儲存在這部裝置上，點按工具的星標即可加入或移出。',
  },
  settings: {
    title: '設定',
    intro: '沒有網路也能使用主要功能。',
    language: '語言',
    network: '網路',
    networkText: '建立一次性連結時需要連上網路',
    data: '資料',
    dataText: '檔案處理與一次性訊息的加密，都在這部裝置上進行',
    keys: 'Vok 鑰匙',
    keysText: '每個收件碼的鑰匙都由這部裝置保護，並在訊息開啟後刪除',
    help: '說明與資訊',
    website: '官方網站與線上工具',
    websiteText: '會以瀏覽器開啟，需要網路連線',
    privacy: '隱私權說明',
    privacyText: '裝置端處理、Vok QR 與一次性連結',
    about: '關於 Quorvane',
    aboutText: '產品理念與更新方式',
    version: '版本 {version} · 多語言離線版',
  },
  notFound: {
    title: '找不到頁面',
    text: '您要找的頁面不存在。',
    home: '回到首頁',
  },
  messages: {
    title: '一次性訊息',
    intro: '以 QR 碼離線傳送訊息給指定裝置，或建立連結讓對方在網頁上開啟。',
    description: '以 QR 碼離線傳送訊息給指定裝置，或建立可在網頁上取件的一次性連結。',
  },
} satisfies Texts;
