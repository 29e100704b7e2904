import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML 서식 지정 – 코드 정리와 압축',
    description: 'JavaScript와 HTML 코드를 보기 좋게 정리하거나 압축하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JavaScript 포맷터', 'HTML 포맷터', '코드 정렬', 'JavaScript 압축'],
  },
} satisfies Texts;
