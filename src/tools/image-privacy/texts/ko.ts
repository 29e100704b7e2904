import type {Texts} from './en.ts';

export default {
  head: {
    title: '사진 가리기 및 콜라주 – 개인정보 숨기기',
    description:
      '스크린샷과 사진의 개인정보를 검게 가리고, 텍스트 워터마크를 넣고, 여러 이미지를 한 장으로 이어 붙이세요.',
  },
} satisfies Texts;
