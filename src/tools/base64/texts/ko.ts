import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 인코딩·디코딩 – 한글과 이모지 지원',
    description:
      '텍스트를 Base64로 인코딩하고 다시 디코딩하세요. 한글과 이모지도 그대로 변환됩니다. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['Base64 인코딩', 'Base64 디코딩', 'Base64 변환', 'Base64 한글'],
  },
  decode: {
    inputLabel: 'Base64 문자열',
    placeholder: '디코딩할 Base64 문자열을 입력하세요…',
    failure: '디코딩하지 못했습니다. 올바른 Base64 문자열이 아닙니다',
  },
} satisfies Texts;
