import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON을 TypeScript로 변환 – 인터페이스 생성',
    description: 'JSON 객체로 TypeScript 인터페이스를 생성하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JSON TypeScript 변환', 'TypeScript 인터페이스', 'JSON 타입 생성', '타입스크립트'],
  },
  rootName: '루트 인터페이스 이름',
  input: 'JSON 입력',
  convert: 'TypeScript로 변환',
  output: 'TypeScript 출력',
  outputHint: 'TypeScript 인터페이스가 여기에 표시됩니다…',
  blank: 'JSON을 입력하세요',
  invalid: '잘못된 JSON: {reason}',
} satisfies Texts;
