import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML 서식 지정 – 코드 정리와 압축',
    description: 'JavaScript와 HTML 코드를 보기 좋게 정리하거나 압축하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JavaScript 포맷터', 'HTML 포맷터', '코드 정렬', 'JavaScript 압축'],
  },
  inputLabel: '입력 {name} 코드',
  placeholder: '여기서 {name} 코드를 붙여주세요...',
  blankInput: '코드를 입력해 주세요',
  unchanged: '안전하게 공백을 제거할 수 없습니다. 원본 코드가 표시됩니다.',
} satisfies Texts;
