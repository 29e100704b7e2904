import type {Texts} from './en.ts';

export default {
  head: {
    title: '글자 수 세기 – 공백 포함·제외, 단어 수',
    description: '공백을 포함하거나 제외한 글자 수와 단어, 문장, 단락 수를 세고 예상 읽기 시간을 확인하세요.',
    keywords: ['글자 수 세기', '글자수세기', '단어 수 세기', '자기소개서 글자 수'],
  },
  inputLabel: '텍스트를 붙여넣기 또는 입력',
  placeholder: '여기서 텍스트를 입력하거나 붙여넣으세요 — 통계는 실시간으로 업데이트됨...',
  figures: {
    chars: '문자 수',
    charsNoSpace: '공백 제외',
    words: '단어',
    sentences: '문장 수',
    paragraphs: '단락 수',
    lines: '줄 수',
    readingTime: '읽기 시간',
  },
} satisfies Texts;
