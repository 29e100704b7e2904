import type {Texts} from './en.ts';

export default {
  cutAtLimit: '처음 {limit}자만 입력되었습니다.',
  tooDeep: '데이터가 너무 깊게 중첩되어 있습니다',
  tooLong: '결과가 너무 큽니다',
} satisfies Texts;
