import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR 코드 리더 – 이미지와 스크린샷에서 읽기',
    description: '사진이나 스크린샷에 있는 QR 코드에서 텍스트나 링크를 읽으세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['QR 코드 리더', 'QR 코드 스캔', 'QR 코드 이미지', 'QR 코드 인식'],
  },
} satisfies Texts;
