/*
 * Japanese labels and errors for the code forms, with `MAX_CODE_LENGTH` repeated in words.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: '整形', minify: '圧縮'},
  tooLong: '入力が長すぎます — 最大200,000文字',
  failed: '処理に失敗しました — 入力内容をご確認ください',
} satisfies Texts;
