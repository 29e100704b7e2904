import type {Texts} from './en.ts';

export default {
  head: {
    title: '이스케이프 인코딩·디코딩 – JavaScript escape()',
    description: '텍스트를 JavaScript의 escape()와 같은 %XX, %uXXXX 형식으로 변환하고 다시 되돌리세요.',
    keywords: ['JavaScript escape', 'unescape', '이스케이프 인코딩', '%u 인코딩'],
  },
} satisfies Texts;
