/*
 * Simplified Chinese title, description and keywords of the tool, under `head`.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: '证件正反面排 A4 – 按实际尺寸打印在一页上',
    description: '把证件正反面照片校正后，按实际尺寸排在一张 A4 纸上，还可添加注明用途的水印。',
    keywords: ['身份证复印件', '证件正反面', 'A4 排版', '证件打印', '证件水印', '证件转 PDF'],
  },
} satisfies Texts;
