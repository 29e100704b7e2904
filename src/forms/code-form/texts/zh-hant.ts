/*
 * Traditional Chinese labels and errors for the code forms; `tooLong` must match
 * `MAX_CODE_LENGTH`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: '格式化', minify: '壓縮'},
  tooLong: '輸入過長，最多支援 200,000 個字元',
  failed: '轉換失敗：輸入格式不正確',
} satisfies Texts;
