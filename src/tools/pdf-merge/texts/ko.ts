import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 합치기 – 여러 PDF를 하나로 병합',
    description: '여러 PDF를 원하는 순서로 놓고 파일 하나로 병합하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['PDF 합치기', 'PDF 병합', 'PDF 결합', 'PDF 하나로'],
  },
} satisfies Texts;
