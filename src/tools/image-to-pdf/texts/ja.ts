import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像をPDFに変換 – JPG・PNG・WebP対応',
    description: 'JPG、PNG、WebPの画像を好きな順に並べて、1つのPDFにまとめます。処理はデバイス上で完結します。',
    keywords: ['画像をPDFに変換', 'JPGをPDFに', 'PNGをPDFに', '写真をPDFに'],
  },
  picker: {
    prompt: '画像をここにドロップするか、デバイスからファイルを選択',
    hint: '対応端末ではJPG、PNG、WebP、HEICを使用できます。 最大20枚、合計100 MB・8,000万画素まで。',
    buttonLabel: '画像を選択',
  },
  refusals: {
    type: 'JPG、PNG、WebP、またはデバイスがサポートするHEIC画像を選択してください。',
    size: '各画像は25MB以下でなければなりません。',
    count: '最大{limit}枚の画像を追加できます。',
    totalSize: '複数の画像の総サイズは100MBを超すことはできません。',
  },
  list: {
    heading: 'ページの順序',
    summary: '{count} 画像 · {size}',
  },
  pageSize: {
    label: 'ページサイズ',
    a4: 'A4（自動方向判定）',
    original: '画像のサイズに合わせる',
  },
  margin: {
    label: 'ページのマージン',
    none: 'なし',
    small: '小',
    large: '大',
  },
  create: 'PDFを作成',
  creating: 'PDFを作成中…',
  status: {
    converting: '画像の変換中…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: '画像1枚あたり4,000万画素以下にしてください。',
    totalPixels: '画像の合計は8,000万画素以下にしてください。',
    unreadable: '「{name}」を読み込めませんでした。削除してもう一度お試しください。ほかの画像と順序はそのままです。',
    other: 'PDFの作成に失敗しました。利用可能なストレージを確認して再試してください。',
  },
  note: '画像はこのブラウザ内で処理され、アップロードされることはありません',
} satisfies Texts;
