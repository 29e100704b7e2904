import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 압축 – 사진 용량을 원하는 크기로 줄이기',
    description: '사진을 200 KB, 500 KB, 1 MB 등 원하는 용량 이하로 줄이거나 JPEG, PNG, WebP 출력을 직접 설정하세요.',
    keywords: [
      '이미지 압축',
      '사진 용량 줄이기',
      '200KB 이하로 줄이기',
      '500KB 이하로 줄이기',
      '이미지 용량 줄이기',
      '목표 용량',
    ],
  },
} satisfies Texts;
