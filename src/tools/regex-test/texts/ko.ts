import type {Texts} from './en.ts';

export default {
  head: {
    title: '정규식 테스터 – 입력하는 동안 결과 확인',
    description: '정규식을 텍스트에 적용해 보고, 일치하는 부분이 강조되는 것을 입력하는 동안 바로 확인하세요.',
    keywords: ['정규식 테스터', '정규표현식', '정규식 테스트', 'regex'],
  },
} satisfies Texts;
