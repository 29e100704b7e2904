import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR 碼產生器 – 製作並儲存為 PNG',
    description: '輸入文字或網址，直接在裝置上製作 QR 碼，並儲存為 PNG 圖片。',
    keywords: ['QR Code 產生器', 'QR Code 製作', '網址轉 QR Code', 'QR 碼'],
  },
  workspace: '二維碼模式',
  tabList: '選擇二維碼模式',
  plain: {
    tab: '普通二維碼',
    hint: '標準二維碼，不加密；任何獲得二維碼的人都可以讀取其中內容。',
    loading: '正在載入普通二維碼…',
  },
  vok: {
    tab: 'Vok加密',
    hint: 'Vok二維碼採用端到端加密，只有生成收件碼的裝置可以拆封一次。切換模式會隱藏敏感內容並停止相機。',
    loading: '正在載入Vok加密功能…',
  },
  form: {
    label: '文字或 URL',
    size: '大小',
    hint: '輸入內容或切換尺寸後會自動生成二維碼。',
    failure: '無法生成二維碼，請檢查輸入內容。',
    image: 'QR 碼',
    save: '儲存 QR 碼',
    share: '分享二維碼',
    copy: '複製文字',
  },
} satisfies Texts;
