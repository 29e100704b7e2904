import type {Texts} from './en.ts';

export default {
  head: {
    title: '중국어 병음 변환 – 성조 부호 또는 숫자',
    description: '중국어 한자를 병음으로 변환하세요. 성조 부호, 성조 숫자, 성조 없음 중에서 선택할 수 있습니다.',
    keywords: ['병음 변환기', '한자', '표준 중국어', '로마자 표기', '汉字转拼音'],
  },
  formats: '출력 형식',
  tone: '성조 부호',
  number: '성조 숫자',
  plain: '성조 없음',
  input: '중국어 한자 입력',
  convert: '병음으로 변환',
  result: '병음 결과',
  privacy: '당신의 텍스트는 이 장치에만 남습니다.',
} satisfies Texts;
