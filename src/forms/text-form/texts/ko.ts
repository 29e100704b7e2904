import type {Texts} from './en.ts';

export default {
  cutAtLimit: '최대 {limit}자까지 입력할 수 있습니다. 초과한 부분은 제외됩니다.',
  tooDeep: '데이터가 너무 깊게 중첩되어 있습니다',
  tooLong: '결과가 너무 큽니다',
} satisfies Texts;
