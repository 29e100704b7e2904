import type {Texts} from './en.ts';

export default {
  head: {
    title: '중국어 간체·번체 변환 – 한자를 서로 변환',
    description: '중국어 텍스트를 간체에서 번체로, 번체에서 간체로 변환하세요.',
    keywords: ['중국어 변환기', '중국어 간체자', '중국어 번체자', '繁简转换'],
  },
  s2t: '간체 → 번체',
  t2s: '번체 → 간체',
  simplified: '중국어 간체 입력',
  traditional: '전통 중국어 입력',
  help: '입력하거나 방향을 변경할 때마다 결과가 실시간으로 업데이트됩니다.',
  result: '변환된 텍스트',
  privacy: '당신의 텍스트는 이 장치에만 남습니다.',
} satisfies Texts;
