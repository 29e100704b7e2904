import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML-JSON 변환기 – 양방향 변환',
    description: 'XML을 JSON으로, JSON을 XML로 속성까지 포함해 변환하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['XML JSON 변환', 'JSON XML 변환', 'XML 변환기', 'XML 속성'],
  },
} satisfies Texts;
