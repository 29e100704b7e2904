import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 자르기 – 자유롭게 또는 비율에 맞춰',
    description: '드래그해서 사진을 자유롭게 자르거나 1:1, 4:3 등의 비율에 맞추고, 필요한 형식으로 저장하세요.',
    keywords: ['이미지 자르기', '사진 자르기', '이미지 크롭', '사진 비율'],
  },
} satisfies Texts;
