import type {Texts} from './en.ts';

export default {
  head: {
    title: '정규식 테스터 – 입력하는 동안 결과 확인',
    description: '정규식을 텍스트에 적용해 보고, 일치하는 부분이 강조되는 것을 입력하는 동안 바로 확인하세요.',
    keywords: ['정규식 테스터', '정규표현식', '정규식 테스트', 'regex'],
  },
  pattern: '정규식',
  patternPlaceholder: '예: \\d{3}-\\d{4}',
  flags: '플래그',
  flagNames: {g: '전체 검색', i: '대소문자 무시', m: '여러 줄', s: '점에 줄바꿈 포함'},
  text: '테스트 문자열',
  textPlaceholder: '테스트할 텍스트를 입력하세요…',
  matches: '일치: {count}개',
  noMatch: '일치하는 항목이 없습니다',
  details: '일치 세부 정보',
  match: '위치 {index}: {text}',
  groups: '그룹: [{groups}]',
  timeout: '실행 시간이 250ms를 넘어 앱이 멈추지 않도록 중단했습니다.',
  failed: '정규식을 실행할 수 없습니다.',
} satisfies Texts;
