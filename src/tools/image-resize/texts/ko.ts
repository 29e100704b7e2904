import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 크기 조정 – 너비와 높이 변경',
    description: '이미지의 너비와 높이를 변경하세요. 비율을 유지할 수 있고 출력 형식도 선택할 수 있습니다.',
    keywords: ['이미지 크기 조정', '사진 크기 변경', '이미지 리사이즈', '픽셀 크기 변경'],
  },
} satisfies Texts;
