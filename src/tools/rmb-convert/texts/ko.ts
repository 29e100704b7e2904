import type {Texts} from './en.ts';

export default {
  head: {
    title: '위안화 금액 한자 표기 – 영수증과 청구서용',
    description: '위안화 금액을 중국의 영수증, 청구서, 계약서에 쓰는 정식 한자 숫자로 표기하세요.',
    keywords: ['위안화 갖은자', '위안화 한자 표기', 'CNY', '금액용 한자 숫자', '人民币大写'],
  },
  amount: '위안화 금액',
  example: '예: 1234.56',
  convert: '중국 숫자로 변환',
  invalid: '금액은 숫자와 소수점만으로 입력하세요. 예: 1234.56',
  tooLarge: '반올림된 금액은 소수점 이하를 제외하고 최대 16자리까지 포함할 수 있습니다.',
  privacy: '이 기기에서는 금액이 최소 단위인 펀(0.01위안) 단위로 반올림됩니다.',
} satisfies Texts;
