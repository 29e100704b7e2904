import type {Texts} from './en.ts';

export default {
  head: {
    title: '모스 부호 변환기 – 변환하고 소리로 듣기',
    description: '영문과 숫자를 모스 부호로 변환하고 다시 텍스트로 되돌리세요. 소리로 재생할 수도 있습니다.',
    keywords: ['모스 부호', '모스 부호 변환', '모스부호 번역기', '모스 부호 소리'],
  },
  encode: {
    label: '텍스트 → 모스 부호',
    heading: '모스 부호',
  },
  decode: {
    label: '모스 부호 → 텍스트',
    inputLabel: '모스 부호',
    placeholder: '모스 부호를 입력하세요. 예: .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: '디코딩된 텍스트',
    failure: '디코딩하지 못했습니다. 올바른 모스 부호가 아닙니다',
  },
  play: '재생',
  stop: '정지',
} satisfies Texts;
