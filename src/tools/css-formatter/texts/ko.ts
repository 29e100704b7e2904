import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS 서식 지정 – 코드 정리와 압축',
    description: 'CSS 코드를 깔끔한 들여쓰기로 정리하거나 압축하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['CSS 포맷터', 'CSS 정렬', 'CSS 압축', 'CSS 정리'],
  },
  inputLabel: 'CSS 입력',
  placeholder: '여기서 CSS 코드를 붙여 주세요...',
  blankInput: 'CSS를 입력해 주세요',
} satisfies Texts;
