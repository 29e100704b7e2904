import type {Texts} from './en.ts';

export default {
  copy: '복사',
  copied: '복사됨 ✓',
  clear: '지우기',
  swap: '서로 바꾸기',
  liveHint: '입력하면 결과가 자동으로 업데이트됩니다.',
  blankInput: '내용을 입력하세요',
  processedLocally: '브라우저 내에서 완전히 처리됩니다. 서버로 데이터 전송되지 않습니다.',
} satisfies Texts;
