import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Base64 Encoder and Decoder – With Full Unicode Support',
    description:
      'Encode text as Base64 and decode it back, emoji and all other Unicode characters included. Runs on your device.',
    keywords: ['Base64 encoder', 'Base64 decoder', 'text to Base64', 'Base64 to text'],
  },
  encode: {
    label: '인코딩',
    inputLabel: '입력 텍스트',
    placeholder: '인코딩할 텍스트를 입력하세요…',
    heading: '인코딩 결과',
    failure: '인코딩하지 못했습니다',
  },
  decode: {
    label: '디코딩',
    inputLabel: 'Base64 문자열',
    placeholder: '디코딩할 Base64 문자열을 입력하세요…',
    heading: '디코딩 결과',
    failure: '디코딩하지 못했습니다. 올바른 Base64 문자열이 아닙니다',
  },
} satisfies Texts;
