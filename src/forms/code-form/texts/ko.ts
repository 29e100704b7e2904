/*
 * Korean labels and errors for the code forms; a blank input is worded elsewhere, by `blankInput`.
 */
import type {Texts} from './en.ts';

export default {
  modes: {format: '서식 지정', minify: '압축'},
  tooLong: '입력 길이 초과 — 최대 200,000자',
  failed: '처리 중 오류 발생 — 입력 내용을 확인해 주세요',
} satisfies Texts;
