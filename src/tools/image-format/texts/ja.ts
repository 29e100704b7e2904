import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像形式変換 – PNG・JPEG・WebP',
    description: '画像をPNG、JPEG、WebPの間で変換します。処理はデバイス上で完結します。',
    keywords: ['画像形式変換', 'PNG JPEG変換', 'JPEG WebP変換', 'WebP PNG変換'],
  },
  prompt: 'ここに画像をドロップするか、またはデバイスからファイルを選択',
  hint: 'JPG、PNG、WebP、GIF、BMP · 最大25MBまで',
  choose: '画像を選択',
  tooLarge: '画像の最大サイズは25MBです。',
  notAnImage: '画像ファイルを選択してください。',
  tooManyPixels: '画像1枚あたり4,000万画素以下にしてください。',
  failed: 'この画像の変換ができませんでした。別の画像またはフォーマットを選択してお試しください',
  target: 'ターゲットフォーマット',
  convert: '変換',
  originalFormat: '元フォーマット',
  originalSize: '元サイズ',
  converted: '変換後のサイズ: {format} · {size}',
} satisfies Texts;
