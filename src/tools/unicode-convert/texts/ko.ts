import type {Texts} from './en.ts';

export default {
  head: {
    title: '유니코드 변환기 – 텍스트와 \\uXXXX 상호 변환',
    description: '텍스트를 \\uXXXX 형식의 유니코드 이스케이프로 변환하고 다시 텍스트로 되돌리세요.',
    keywords: ['유니코드 변환', '유니코드 이스케이프', '유니코드 한글 변환', 'Unicode'],
  },
  decode: {
    inputLabel: '유니코드 문자열',
    placeholder: '\\u 형식의 유니코드 문자열을 입력하세요…',
    failure: '디코딩하지 못했습니다. 올바른 유니코드 문자열이 아닙니다',
  },
} satisfies Texts;
