import type {Texts} from './en.ts';

export default {
  head: {
    title: '진법 변환기 – 2진수, 8진수, 10진수, 16진수',
    description: '2진수, 8진수, 10진수, 16진수 정수를 서로 변환하세요. 아주 긴 수도 정확하게 변환합니다.',
    keywords: ['진법 변환기', '2진수 10진수 변환', '10진수 16진수 변환', '8진수 변환'],
  },
  sourceBase: '원본 기수',
  baseButtons: {
    2: '이진수 (2)',
    8: '팔진수 (8)',
    10: '십진수 (10)',
    16: '16진수 (16)',
  },
  inputLabel: '입력 숫자',
  hint: '입력하거나 원본 기저를 변경할 때마다 값이 자동으로 업데이트됩니다.',
  baseNames: {
    2: '이진수',
    8: '팔진수',
    10: '십진수',
    16: '16진수',
  },
  note: '브라우저 내에서 완전히 처리됩니다. 큰 숫자를 위한 BigInt 지원',
} satisfies Texts;
