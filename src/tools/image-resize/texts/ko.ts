import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 크기 조정 – 너비와 높이 변경',
    description: '이미지의 너비와 높이를 변경하세요. 비율을 유지할 수 있고 출력 형식도 선택할 수 있습니다.',
    keywords: ['이미지 크기 조정', '사진 크기 변경', '이미지 리사이즈', '픽셀 크기 변경'],
  },
  width: '너비 (픽셀)',
  height: '높이 (픽셀)',
  keepAspect: '원본 비율 유지',
  quality: '출력 품질: {percent}%',
  resize: '이미지 크기 조정',
  resizing: '크기 조정 중...',
  outOfBounds: '너비와 높이는 각각 1~12000픽셀이어야 하며 총 화소 수는 4,000만 이하여야 합니다.',
  failed: '이미지 크기를 변경하지 못했습니다. 출력 크기를 줄인 뒤 다시 시도하세요.',
  preview: '리사이징된 이미지 미리보기',
} satisfies Texts;
