/*
 * Japanese title, description and keywords of the A4 ID card tool, under `head`.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: '身分証をA4に配置 – 両面を1枚に実寸で印刷',
    description: '身分証の表と裏の写真をまっすぐに整え、A4用紙1枚に実寸で並べます。用途を示す透かしも入れられます。',
    keywords: ['身分証明書', '本人確認', 'A4', '表裏', 'コピー', 'PDF', '透かし'],
  },
} satisfies Texts;
