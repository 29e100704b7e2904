import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지를 PDF로 변환 – JPG, PNG, WebP',
    description: 'JPG, PNG, WebP 이미지를 원하는 순서로 놓고 PDF 하나로 저장하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['이미지 PDF 변환', 'JPG PDF 변환', 'PNG PDF 변환', '사진 PDF 변환'],
  },
} satisfies Texts;
