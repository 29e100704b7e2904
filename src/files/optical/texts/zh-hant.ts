import type {Texts} from './en.ts';

export default {
  send: '傳送到電腦',
  close: '返回結果',
  instruction: '請在電腦上開啟 {address}. 選取「開啟相機」，掃描下方的 QR 碼，直到電腦確認檔案驗證成功。',
  preparing: '正在準備 QR 碼…',
  failed: '無法產生 QR 碼。請檢查檔名或重新產生檔案。',
  limit: '光學傳輸支援最大 10 MB 的非空白檔案。請先壓縮檔案或縮減大小。',
  qr: '動畫檔案傳輸 QR 碼',
  pause: '暫停播放',
  resume: '繼續播放',
} satisfies Texts;
