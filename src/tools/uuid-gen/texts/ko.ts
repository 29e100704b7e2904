import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UUID 생성기 – 무작위 v4 UUID 대량 생성',
    description:
      '무작위 UUID 버전 4를 한 번에 최대 50개까지 생성하세요. 하이픈 없음이나 대문자 형식도 선택할 수 있습니다.',
    keywords: ['UUID 생성기', 'GUID 생성기', 'UUID v4', '랜덤 UUID'],
  },
  heading: '생성된 UUID',
  copyAll: '전체 복사',
  generating: 'UUID 생성 중...',
  formats: {
    default: '표준',
    'no-dash': '하이픈 없음',
    upper: '대문자',
  },
  count: '개수: {count}',
  generate: '생성 {count} 새 UUID 생성',
  note: '브라우저에서 {call}를 사용하여 생성',
} satisfies Texts;
