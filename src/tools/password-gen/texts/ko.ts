import type {Texts} from './en.ts';

export default {
  head: {
    title: '비밀번호 생성기 – 강력한 무작위 비밀번호',
    description:
      '원하는 길이와 문자 종류로 추측하기 어려운 무작위 비밀번호를 만드세요. 기기에서 생성되며 어디에도 전송되지 않습니다.',
    keywords: ['비밀번호 생성기', '무작위 비밀번호', '랜덤 비밀번호', '강력한 비밀번호'],
  },
  heading: '생성된 비밀번호',
  generating: '비밀번호 생성 중…',
  length: '비밀번호 길이: {length}',
  symbolSet: '특수 문자 범위',
  symbolSets: {
    common: '일반 특수 문자(권장)',
    extended: '확장 특수 문자',
  },
  available: '사용 문자: ',
  generate: '새 비밀번호 5개 생성',
  note: '브라우저에서 {call}로 생성되며, 비밀번호는 기기 밖으로 전송되지 않습니다',
} satisfies Texts;
