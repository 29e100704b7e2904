import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDFを結合 – 複数のPDFを1つにまとめる',
    description: '複数のPDFを好きな順に並べて、1つのファイルに結合します。処理はデバイス上で完結します。',
    keywords: ['PDF結合', 'PDFをまとめる', 'PDF連結', 'PDF合体'],
  },
  picker: {
    prompt: 'PDFをここにドロップするか、デバイスからファイルを選択',
    hint: '最大20ファイル、総計100MB、結合後のページ数は200ページまで。',
    buttonLabel: 'PDFファイルを選択',
  },
  refusals: {
    type: '追加できるのはPDFファイルのみです。他のファイルタイプを削除して再試行してください。',
    size: '各PDFファイルは50MB以下でなければなりません。',
    count: '一度に{max}個のPDFファイルをマージできます。',
    totalSize: '結合ファイルのサイズは100MBを超すことはできません。',
  },
  list: {
    heading: 'マージ順序',
    summary: '{count} ファイル · {size}',
  },
  failures: {
    tooFewFiles: '少なくとも2つのPDFファイルが必要です。',
    tooManyPages: 'マージされたPDFファイルは{max}ページを超えてはなりません。',
    unreadable:
      '「{name}」を読み込めませんでした。そのファイルを削除し、再び試してみてください。他のファイルとその順序は保存されます。',
    other: '結合されたファイルを作成できませんでした。利用可能なストレージを確認の上、再試行してください。',
  },
  status: {
    reading: 'PDFを読み込み中…',
    writing: 'マージファイルの作成中…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'ファイルはこのブラウザで処理され、アップロードされることはありません。',
} satisfies Texts;
