import type {Texts} from './en.ts';

export default {
  head: {
    title: '위안화 금액 한자 표기 – 영수증과 청구서용',
    description: '위안화 금액을 중국의 영수증, 청구서, 계약서에 쓰는 정식 한자 숫자로 표기하세요.',
    keywords: ['위안화 갖은자', '위안화 한자 표기', 'CNY', '금액용 한자 숫자', '人民币大写'],
  },
} satisfies Texts;
