import type {Texts} from './en.ts';

export default {
  head: {
    title: '이스케이프 인코딩·디코딩 – JavaScript escape()',
    description: '텍스트를 JavaScript의 escape()와 같은 %XX, %uXXXX 형식으로 변환하고 다시 되돌리세요.',
    keywords: ['JavaScript escape', 'unescape', '이스케이프 인코딩', '%u 인코딩'],
  },
  decode: {
    placeholder: '이스케이프된 문자열을 입력하세요. 예: %u4F60%u597D…',
    failure: '디코딩하지 못했습니다. 올바른 이스케이프 문자열이 아닙니다',
  },
} satisfies Texts;
