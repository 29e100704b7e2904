import type {Texts} from './en.ts';

export default {
  head: {
    title: '16진수 인코딩·디코딩 – 텍스트 변환',
    description: '텍스트를 16진수로 변환하고, 16진수를 다시 텍스트로 되돌리세요.',
    keywords: ['16진수 인코딩', '16진수 디코딩', '텍스트 16진수 변환', 'Hex 변환'],
  },
  decode: {
    inputLabel: '16진수 문자열',
    placeholder: '16진수 문자열을 입력하세요. 예: 48 65 6C 6C 6F…',
    failure: '디코딩하지 못했습니다. 올바른 16진수 문자열이 아닙니다',
  },
} satisfies Texts;
