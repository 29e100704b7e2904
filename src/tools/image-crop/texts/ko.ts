import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 자르기 – 자유롭게 또는 비율에 맞춰',
    description: '드래그해서 사진을 자유롭게 자르거나 1:1, 4:3 등의 비율에 맞추고, 필요한 형식으로 저장하세요.',
    keywords: ['이미지 자르기', '사진 자르기', '이미지 크롭', '사진 비율'],
  },
  caption: '크롭 영역을 드래그하여 선택',
  area: '이미지 크롭 영역. 드래그로 선택하거나 아래 숫자 입력란을 사용하세요',
  aspectRatio: '비율',
  free: '자유',
  width: 'Width',
  height: 'Height',
  crop: '이미지 크롭',
  cropping: '크롭…',
  failed: '이미지를 크롭할 수 없습니다. 크롭 영역을 다시 선택하고 시도하세요',
  preview: '크롭된 이미지 미리보기',
} satisfies Texts;
