/*
 * Holds the Japanese wording, with the same keys and nesting as the English object, against which
 * it is checked when compiled.
 */
import type {Texts} from './en.ts';

/**
 * The pixel limit in `readFailed` is counted in units of ten thousand: 4,000万 is 4,000 × 10,000 =
 * 40 million, the 40 megapixels of the English text.
 */
export default {
  saveImage: '画像を保存',
  shareImage: '画像を共有',
  savePdf: 'PDF を保存',
  sharePdf: 'PDF を共有',
  panel: {
    saving: '保存中…',
    sharing: '共有中…',
    saveFailed: 'ファイルを保存できませんでした。もう一度お試しください。',
    shareFailed: 'ファイルを共有できませんでした。もう一度お試しください。',
    shareReady: 'ファイルは準備ができています。共有を再びタップしてください。',
    unsupported: 'このフォーマットはこのデバイスで共有できません。ファイルを保存できます。',
  },
  rename: {
    name: 'ファイル名',
    invalid: 'パス記号や制御文字のない、短いファイル名をご利用ください。',
  },
  preview: {
    image: '画像をプレビュー',
    pdf: 'PDFをプレビュー',
    close: '閉じる',
    previous: '前へ',
    next: '次へ',
    page: 'Page {page} of {count}',
    unavailable: 'プレビューは利用できません。ファイルの保存または共有は可能です。',
  },
  sharedImages: {
    reading: '共有された画像を読み中…',
    readFailed:
      '共有された画像を読み込めませんでした。最大20枚、1枚あたり25 MiB・4,000万画素以下、合計100 MiB以下の画像を選択してください。',
    otherUses: '共有元の他の利用方法',
    links: {
      'id-card-a4': '両面を1枚のA4用紙に配置',
      'image-privacy': '墨消し、透かし、または結合',
      'image-compress': '共有元の画像を圧縮',
      'image-to-pdf': '共有元の画像からPDFを作成',
    },
  },
} satisfies Texts;
