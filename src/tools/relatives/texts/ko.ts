import type {Texts} from './en.ts';

export default {
  head: {
    title: '중국어 친족 호칭 – 친척을 부르는 말 찾기',
    description: '가족 관계를 차례로 선택해 그 친척을 중국어로 어떻게 부르는지 찾아보세요.',
    keywords: ['가족 관계 계산기', '중국 친척', '가족 호칭', '亲戚称呼'],
  },
} satisfies Texts;
