import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8 인코딩·디코딩 – 텍스트와 바이트',
    description: '텍스트의 UTF-8 바이트를 16진수로 확인하고, 바이트를 다시 텍스트로 되돌리세요.',
    keywords: ['UTF-8 인코딩', 'UTF-8 디코딩', 'UTF-8 변환', '텍스트 바이트 변환'],
  },
  decode: {
    inputLabel: 'UTF-8 바이트열',
    placeholder: '16진수 바이트를 입력하세요. 예: 48 65 6C 6C 6F…',
    failure: '디코딩하지 못했습니다. 올바른 UTF-8 바이트열이 아닙니다',
  },
} satisfies Texts;
