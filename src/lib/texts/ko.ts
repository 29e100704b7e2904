/*
 * Holds the Korean wording of the shared words, with requests in the polite “하세요” form, in the
 * shape that the English file sets.
 */
import type {Texts} from './en.ts';

/**
 * Every key of `Texts` is required, so a text that is not translated yet still needs an entry
 * here.
 */
export default {
  copy: '복사',
  copied: '복사됨 ✓',
  clear: '지우기',
  swap: '서로 바꾸기',
  encode: {
    label: '인코딩',
    inputLabel: '입력 텍스트',
    placeholder: '인코딩할 텍스트를 입력하세요…',
    heading: '인코딩 결과',
    failure: '인코딩하지 못했습니다',
  },
  decode: {
    label: '디코딩',
    heading: '디코딩 결과',
  },
  result: '결과',
  resultReady: '결과가 표시되었습니다',
  escape: '이스케이프',
  unescape: '이스케이프 해제',
  escapedInput: '이스케이프된 문자열',
  liveHint: '입력하면 결과가 자동으로 업데이트됩니다.',
  blankInput: '내용을 입력하세요',
  library: {
    loading: '불러오는 중…',
    failed: '도구의 일부를 불러오지 못했습니다. 다시 시도하거나 페이지를 새로고침하세요.',
    retry: '다시 시도',
    reload: '페이지 새로고침',
  },
  processedLocally: '브라우저 내에서 완전히 처리됩니다. 서버로 데이터 전송되지 않습니다.',
  staysOnDevice: '모든 처리는 브라우저에서 이루어지며 파일은 외부로 전송되지 않습니다.',
} satisfies Texts;
