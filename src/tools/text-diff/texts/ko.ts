import type {Texts} from './en.ts';

export default {
  head: {
    title: '텍스트 비교 – 두 글의 차이점 찾기',
    description: '두 텍스트를 줄 단위로 비교해 추가된 줄과 삭제된 줄을 확인하세요.',
    keywords: ['텍스트 비교', '문서 비교', '차이점 찾기', 'diff'],
  },
} satisfies Texts;
