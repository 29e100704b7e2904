/*
 * Japanese wording for the image forms, checked against the English keys.
 */
import type {Texts} from './en.ts';

/**
 * Large numbers count in units of 10,000: 4,000万 is 4,000 × 10,000, the 40 million of the English
 * text.
 */
export default {
  prompt: 'ここに画像をドロップするか、またはデバイスからファイルを選択',
  hint: 'JPG、PNG、またはWebPで最大25MBまで',
  choose: '画像を選択',
  format: '出力形式',
  wrongType: 'JPG、PNG、またはWebP形式の画像を選択してください。',
  tooLarge: '画像は25MB以下でなければなりません。',
  tooManyPixels: '画像1枚あたり4,000万画素以下にしてください。',
  unreadable: 'この画像は読み取れません。損傷のないJPG、PNG、またはWebPファイルを選択してください',
  processedLocally: 'このブラウザ内で画像が処理され、アップロードされることはありません',
  otherFormat: 'デバイスから代わりに {format} でエクスポートされました。',
} satisfies Texts;
