import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8 인코딩·디코딩 – 텍스트와 바이트',
    description: '텍스트의 UTF-8 바이트를 16진수로 확인하고, 바이트를 다시 텍스트로 되돌리세요.',
    keywords: ['UTF-8 인코딩', 'UTF-8 디코딩', 'UTF-8 변환', '텍스트 바이트 변환'],
  },
} satisfies Texts;
