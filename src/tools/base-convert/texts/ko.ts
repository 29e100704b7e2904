import type {Texts} from './en.ts';

export default {
  head: {
    title: '진법 변환기 – 2진수, 8진수, 10진수, 16진수',
    description: '2진수, 8진수, 10진수, 16진수 정수를 서로 변환하세요. 아주 긴 수도 정확하게 변환합니다.',
    keywords: ['진법 변환기', '2진수 10진수 변환', '10진수 16진수 변환', '8진수 변환'],
  },
} satisfies Texts;
