import type {Texts} from './en.ts';

export default {
  head: {
    title: 'URL 인코딩·디코딩 – 한글과 특수 문자 변환',
    description: 'URL에 들어갈 한글과 특수 문자를 퍼센트 인코딩으로 변환하고 다시 원래 문자로 되돌리세요.',
    keywords: ['URL 인코딩', 'URL 디코딩', '퍼센트 인코딩', '한글 URL 변환'],
  },
  encode: {
    placeholder: '인코딩할 텍스트나 URL을 입력하세요…',
  },
  decode: {
    placeholder: '디코딩할 URL 인코딩 문자열을 입력하세요…',
  },
  failure: '변환하지 못했습니다. 입력 형식이 올바르지 않습니다',
} satisfies Texts;
