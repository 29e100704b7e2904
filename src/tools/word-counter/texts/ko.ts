import type {Texts} from './en.ts';

export default {
  head: {
    title: '글자 수 세기 – 공백 포함·제외, 단어 수',
    description: '공백을 포함하거나 제외한 글자 수와 단어, 문장, 단락 수를 세고 예상 읽기 시간을 확인하세요.',
    keywords: ['글자 수 세기', '글자수세기', '단어 수 세기', '자기소개서 글자 수'],
  },
} satisfies Texts;
