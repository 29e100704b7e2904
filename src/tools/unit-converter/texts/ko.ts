import type {Texts} from './en.ts';

export default {
  head: {
    title: '단위 변환기 – 단위 234개와 계산기 100개',
    description: '길이, 무게, 온도, 전력 등의 단위를 변환하고 생활, 냉방, 데이터 센터에 필요한 값을 계산하세요.',
    keywords: ['단위 변환기', '단위 환산', 'kVA 계산기', '냉동톤', 'PUE 계산기'],
  },
} satisfies Texts;
