import type {Texts} from './en.ts';

export default {
  head: {
    title: '이미지 형식 변환기 – PNG, JPEG, WebP',
    description: '이미지를 PNG, JPEG, WebP 형식으로 변환하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['이미지 변환', 'PNG JPG 변환', 'JPG WebP 변환', 'WebP PNG 변환'],
  },
  prompt: '이미지를 여기에 놓거나 장치에서 파일을 선택하세요',
  hint: 'JPG, PNG, WebP, GIF, BMP · 최대 25MB',
  choose: '이미지 선택',
  tooLarge: '이미지 최대 크기는 25MB입니다.',
  notAnImage: '이미지 파일을 선택하세요.',
  tooManyPixels: '이미지 한 장당 4,000만 화소를 초과할 수 없습니다.',
  failed: '이 이미지를 변환할 수 없습니다. 다른 이미지나 포맷을 선택하고 다시 시도하세요',
  target: '타겟 포맷',
  convert: '변환',
  originalFormat: '원본 포맷',
  originalSize: '원본 크기',
  converted: '변환된 크기: {format} · {size}',
} satisfies Texts;
