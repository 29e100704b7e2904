import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML-JSON 변환기 – 양방향 변환',
    description: 'XML을 JSON으로, JSON을 XML로 속성까지 포함해 변환하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['XML JSON 변환', 'JSON XML 변환', 'XML 변환기', 'XML 속성'],
  },
  input: '{format} 입력',
  convert: '변환',
  output: '{format} 출력',
  failed: '변환 실패: {reason}',
  checkInput: '입력 내용을 확인하세요',
} satisfies Texts;
