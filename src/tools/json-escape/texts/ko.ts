import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 이스케이프 및 압축 – 되돌리기도 가능',
    description:
      '텍스트를 JSON 문자열에 맞게 이스케이프하고 다시 되돌리세요. JSON의 불필요한 공백을 없애 압축할 수도 있습니다.',
    keywords: ['JSON 이스케이프', 'JSON 언이스케이프', 'JSON 압축', 'JSON 문자열'],
  },
  escape: {
    placeholder: '이스케이프할 텍스트를 붙여넣으세요…',
  },
  unescape: {
    placeholder: '이스케이프된 문자열을 붙여넣으세요…',
  },
  compress: {
    label: '압축',
    inputLabel: 'JSON 입력',
    placeholder: '압축할 JSON을 붙여넣으세요…',
  },
  failure: '처리하지 못했습니다. 입력 내용을 확인하세요',
} satisfies Texts;
