import type {Texts} from './en.ts';

export default {
  head: {
    title: '모스 부호 변환기 – 변환하고 소리로 듣기',
    description: '영문과 숫자를 모스 부호로 변환하고 다시 텍스트로 되돌리세요. 소리로 재생할 수도 있습니다.',
    keywords: ['모스 부호', '모스 부호 변환', '모스부호 번역기', '모스 부호 소리'],
  },
} satisfies Texts;
