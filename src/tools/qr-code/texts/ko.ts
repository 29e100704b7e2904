import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR 코드 생성기 – PNG로 저장',
    description: '텍스트나 웹 주소로 QR 코드를 만들어 PNG 이미지로 저장하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['QR 코드 생성기', 'QR 코드 만들기', 'QR 코드 PNG', 'URL QR 코드'],
  },
} satisfies Texts;
