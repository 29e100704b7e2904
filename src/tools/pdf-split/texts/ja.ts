import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDFを分割 – ページごと、範囲ごとに分ける',
    description:
      'PDFを1ページずつ、または指定した範囲ごとに分割し、ZIPでまとめて保存します。処理はデバイス上で完結します。',
    keywords: ['PDF分割', 'PDFを分ける', 'PDFページ抽出', 'PDF切り離し'],
  },
  picker: {
    prompt: '1つのPDFをここにドロップするか、デバイスからファイルを選択',
    hint: '最大50MB、200ページまで',
    buttonLabel: 'PDFファイルを選択',
  },
  summary: '{pageCount} ページ · {size}',
  method: {
    legend: '分割方法',
    pages: '各ページを別々に保存',
    ranges: 'ページ範囲で分割',
  },
  ranges: {
    label: 'ページ範囲',
    placeholder: '例: 1-3,5,8-10',
    help: 'コンマで区切られた範囲は1つのPDFに変換され、それらはZIPファイルとしてまとめて提供されます。',
  },
  refusals: {
    type: 'PDFファイルを選択',
    size: 'PDFファイルは50MB未満でなければなりません。',
    tooManyPages: 'PDFファイルは{maxPages}ページを超えることはできません。',
    unreadable: 'このPDFは読み取れません。暗号化されている、損傷している、またはサポートされていない可能性があります。',
  },
  status: {
    reading: 'PDFを読み込み中…',
    pages: 'ページを分割中…',
    ranges: '選択範囲の抽出中…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: '1～{pageCount}のページ番号を 1-3,5,8-10 の形式で入力してください。',
    other: 'このPDFを分割できませんでした。ファイルを選択して再試行してください。',
  },
  save: 'ZIP を保存',
  share: 'ZIP を共有',
  note: 'あなたのPDFはこのブラウザで処理され、アップロードされることはありません。',
} satisfies Texts;
