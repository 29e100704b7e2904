import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 이스케이프 및 압축 – 되돌리기도 가능',
    description:
      '텍스트를 JSON 문자열에 맞게 이스케이프하고 다시 되돌리세요. JSON의 불필요한 공백을 없애 압축할 수도 있습니다.',
    keywords: ['JSON 이스케이프', 'JSON 언이스케이프', 'JSON 압축', 'JSON 문자열'],
  },
} satisfies Texts;
