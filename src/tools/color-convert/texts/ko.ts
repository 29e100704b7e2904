import type {Texts} from './en.ts';

export default {
  head: {
    title: '색상 변환기 – HEX, RGB, HSL',
    description: 'HEX나 RGB 색상 코드를 입력하면 다른 형식의 값과 실제 색이 바로 표시됩니다.',
    keywords: ['색상 코드 변환', 'HEX RGB 변환', 'RGB HSL 변환', '색상 코드'],
  },
  pickColor: '색상을 선택',
} satisfies Texts;
