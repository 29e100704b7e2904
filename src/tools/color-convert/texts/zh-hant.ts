import type {Texts} from './en.ts';

export default {
  head: {
    title: '色彩轉換器 – HEX、RGB、HSL 色碼轉換',
    description: '輸入 HEX 或 RGB 色碼，或直接挑選顏色，就能即時預覽並取得 HEX、RGB 與 HSL 色碼。',
    keywords: ['色碼轉換', '色彩轉換器', 'HEX 轉 RGB', 'RGB 轉 HSL'],
  },
  pickColor: '選擇顏色',
} satisfies Texts;
