/*
 * Traditional Chinese title, description and keywords of the tool, under `head`.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: '證件雙面排版至 A4 – 正反面以實際尺寸印成一頁',
    description: '將證件正反面的照片校正後，以實際尺寸排在一張 A4 紙上，還能加上註明用途的浮水印。',
    keywords: ['身分證影本', '證件正反面', 'A4 排版', '證件列印', '證件浮水印', '證件轉 PDF'],
  },
} satisfies Texts;
