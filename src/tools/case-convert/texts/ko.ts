import type {Texts} from './en.ts';

export default {
  head: {
    title: '대소문자 변환기 – camelCase, snake_case 등',
    description: '영문 텍스트와 변수 이름을 camelCase, PascalCase, snake_case, kebab-case, 대문자 등으로 변환하세요.',
    keywords: ['대소문자 변환', '카멜 케이스', '스네이크 케이스', '케밥 케이스', '파스칼 케이스'],
  },
  inputLabel: '텍스트 또는 변수 이름 입력',
  placeholder: '예: hello world, helloWorld, hello_world',
} satisfies Texts;
