import type {Texts} from './en.ts';

export default {
  head: {
    title: '텍스트 비교 – 두 글의 차이점 찾기',
    description: '두 텍스트를 줄 단위로 비교해 추가된 줄과 삭제된 줄을 확인하세요.',
    keywords: ['텍스트 비교', '문서 비교', '차이점 찾기', 'diff'],
  },
  original: {label: '원본 텍스트', placeholder: '원본 텍스트를 붙여넣으세요…'},
  changed: {label: '변경된 텍스트', placeholder: '변경된 텍스트를 붙여넣으세요…'},
  hint: '어느 한쪽이 바뀌면 비교 결과가 자동으로 업데이트됩니다.',
  clearBoth: '모두 지우기',
  tooManyLines: '각 텍스트는 최대 1,000줄까지 비교할 수 있습니다.',
} satisfies Texts;
