import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 형식 변환기 – PNG, JPEG, WebP',
    description: '이미지를 PNG, JPEG, WebP 형식으로 변환하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['이미지 변환', 'PNG JPG 변환', 'JPG WebP 변환', 'WebP PNG 변환'],
  },
} satisfies Texts;
