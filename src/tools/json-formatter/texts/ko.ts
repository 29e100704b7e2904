import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 서식 지정 – 정리, 압축, 검증',
    description:
      'JSON을 보기 좋게 정리하고 압축하고 검증하세요. CSV나 YAML로도 변환할 수 있습니다. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JSON 포맷터', 'JSON 정렬', 'JSON 검증', 'JSON CSV 변환', 'JSON YAML 변환'],
  },
  modeCaption: '출력 형식',
  modes: {
    pretty: {
      label: '서식 지정',
      description: '들여쓰기 적용',
      run: 'JSON 서식 지정',
    },
    minify: {
      label: '압축',
      description: '공백 문자 제거',
      run: 'JSON 압축',
    },
    csv: {
      label: 'CSV로 변환',
      description: '배열을 표로 변환',
      run: 'CSV로 변환',
    },
    yaml: {
      label: 'YAML로 변환',
      description: 'YAML 형식',
      run: 'YAML로 변환',
    },
  },
  inputLabel: 'JSON 입력',
  loadSample: '예시 불러오기',
  blankInput: 'JSON 내용을 입력해 주세요',
  syntaxErrorPrefix: 'JSON 문법 오류: ',
  heading: '출력',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'null은 CSV 행으로 변환할 수 없습니다. 배열에서 null 요소를 제거하세요.',
  },
} satisfies Texts;
