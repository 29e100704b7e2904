import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unix 타임스탬프 변환기 – 날짜와 상호 변환',
    description: 'Unix 타임스탬프를 날짜로, 날짜를 타임스탬프로 변환하세요. 초와 밀리초를 모두 지원합니다.',
    keywords: ['Unix 타임스탬프', '타임스탬프 변환', '유닉스 시간', '에포크 시간'],
  },
} satisfies Texts;
