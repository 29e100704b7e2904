/*
 * Simplified Chinese labels and errors for the code forms; `tooLong` must match `MAX_CODE_LENGTH`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: '格式化', minify: '压缩'},
  tooLong: '输入过长，最多支持 200,000 个字符',
  failed: '处理失败，请检查输入内容',
} satisfies Texts;
