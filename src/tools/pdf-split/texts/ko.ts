import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 나누기 – 페이지별, 범위별로 분할',
    description: 'PDF를 한 페이지씩 또는 원하는 범위별로 분할해 ZIP으로 저장하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['PDF 나누기', 'PDF 분할', 'PDF 페이지 추출', 'PDF 분리'],
  },
} satisfies Texts;
