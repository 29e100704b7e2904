import type {Texts} from './en.ts';

export default {
  head: {
    title: '중국어 간체·번체 변환 – 한자를 서로 변환',
    description: '중국어 텍스트를 간체에서 번체로, 번체에서 간체로 변환하세요.',
    keywords: ['중국어 변환기', '중국어 간체자', '중국어 번체자', '繁简转换'],
  },
} satisfies Texts;
