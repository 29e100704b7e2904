import type {Texts} from './en.ts';

export default {
  head: {
    title: '텍스트 정리 – 중복 줄 제거와 정렬',
    description: '목록에서 중복된 줄과 빈 줄을 제거하고, 줄 앞뒤의 공백을 없애고, 줄을 정렬하세요.',
    keywords: ['중복 줄 제거', '텍스트 정리', '줄 정렬', '공백 제거'],
  },
  inputLabel: '입력 텍스트',
  placeholder: '여기서 텍스트를 붙여넣으세요. 한 줄당 항목을 입력하세요...',
  operationsLabel: '연산',
  operations: {
    dedup: '중복 줄 제거',
    'sort-asc': 'A → Z 정렬',
    'sort-desc': 'Z → A 정렬',
    'remove-empty': '빈 줄 제거',
    trim: '앞뒤 공백 제거',
    reverse: '줄 순서 역순',
  },
  lineCount: '행 수:',
} satisfies Texts;
