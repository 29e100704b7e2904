import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF結合 – 複数のPDFを1つにまとめる',
    description: '複数のPDFを好きな順に並べて、1つのファイルに結合します。処理はデバイス上で完結します。',
    keywords: ['PDF結合', 'PDFをまとめる', 'PDF連結', 'PDF合体'],
  },
} satisfies Texts;
