import type {Texts} from './en.ts';

export default {
  cutAtLimit: '처음 {limit}자만 입력되었습니다.',
  tooDeep: '데이터가 너무 깊게 중첩되어 있습니다',
  tooLong: '결과가 너무 큽니다',
  staysOnDevice: '모든 처리는 브라우저에서 이루어지며 파일은 외부로 전송되지 않습니다.',
} satisfies Texts;
