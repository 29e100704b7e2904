import type {Texts} from './en.ts';

export default {
  head: {
    title: '비밀번호 생성기 – 강력한 무작위 비밀번호',
    description:
      '원하는 길이와 문자 종류로 추측하기 어려운 무작위 비밀번호를 만드세요. 기기에서 생성되며 어디에도 전송되지 않습니다.',
    keywords: ['비밀번호 생성기', '무작위 비밀번호', '랜덤 비밀번호', '강력한 비밀번호'],
  },
} satisfies Texts;
