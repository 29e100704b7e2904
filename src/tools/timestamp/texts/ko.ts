import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unix 타임스탬프 변환기 – 날짜와 상호 변환',
    description: 'Unix 타임스탬프를 날짜로, 날짜를 타임스탬프로 변환하세요. 초와 밀리초를 모두 지원합니다.',
    keywords: ['Unix 타임스탬프', '타임스탬프 변환', '유닉스 시간', '에포크 시간'],
  },
  clock: {
    label: '현재 Unix 타임스탬프',
    waiting: '장치 시간 읽기',
  },
  toDate: {
    heading: '타임스탬프 → 날짜',
    placeholder: '타임스탬프 입력 (초 또는 밀리초)',
    localTime: '현지 시간',
    failure: '유효하지 않은 타임스탬프',
  },
  toTimestamp: {
    heading: '날짜 → 타임스탬프',
    seconds: '초',
    milliseconds: '밀리초',
    failure: '잘못된 날짜 형식 — YYYY-MM-DD HH:mm:ss 형식 사용',
  },
  hint: '입력 중에 자동으로 업데이트',
} satisfies Texts;
