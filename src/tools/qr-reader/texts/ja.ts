import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QRコード読み取り – 画像やスクリーンショットから',
    description:
      '写真やスクリーンショットに写ったQRコードから、テキストやリンクを読み取ります。処理はデバイス上で完結します。',
    keywords: ['QRコード読み取り', 'QRコードリーダー', 'QRコード画像', 'QRコード解析'],
  },
  picker: {
    prompt: 'ここにQRコード画像をドロップするか、デバイスからファイルを選択してください',
    hint: 'JPG、PNG、またはWebPで最大25MBまで',
    buttonLabel: 'QRコード画像を選択',
  },
  errors: {
    notAnImage: 'QRコードを含むJPG、PNG、またはWebP形式の画像を選択してください。',
    fileTooLarge: '画像は25MB以下でなければなりません。',
    tooManyPixels: '画像1枚あたり4,000万画素以下にしてください。',
    noCode: 'QRコードが見つかりませんでした。明確で、完全な画像で、より強いコントラストをもつ画像を試してください。',
    unreadable: 'この画像は読み取れません。損傷のない画像を選択して再試行してください。',
  },
  reading: 'QRコードをデコード中…',
  decoded: 'QRコードがデコードされました。',
  preview: 'QRコード画像のデコード',
  resultLabel: 'デコードされたコンテンツ',
  copy: 'コンテンツをコピー',
  copied: 'デコードされたコンテンツがコピーされました。',
  copyFailed: 'ブラウザは自動でコピーできません。以下のデコードされたテキストを選択し、手動でコピーしてください。',
  openLink: 'デコードされたリンクを開く',
  privacy: '画像および解読されたコンテンツはこのブラウザ内でのみ処理され、アップロードされることはありません。',
} satisfies Texts;
