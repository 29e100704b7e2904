import type {Texts} from './en.ts';

export default {
  head: {
    title: '텍스트 정리 – 중복 줄 제거와 정렬',
    description: '목록에서 중복된 줄과 빈 줄을 제거하고, 줄 앞뒤의 공백을 없애고, 줄을 정렬하세요.',
    keywords: ['중복 줄 제거', '텍스트 정리', '줄 정렬', '공백 제거'],
  },
} satisfies Texts;
