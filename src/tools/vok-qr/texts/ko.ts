import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR – 한 번만 열리는 오프라인 QR 메시지',
    description: '지정한 기기 한 대에서 한 번만 열 수 있는 QR 메시지를 오프라인으로 보내세요.',
    keywords: ['vok', '오프라인 메시지', '일회용 QR 코드', '수신용 QR 코드'],
  },
} satisfies Texts;
