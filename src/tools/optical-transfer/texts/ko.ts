import type {Texts} from './en.ts';

export default {
  head: {
    title: '광학 파일 전송 – QR 코드로 파일 보내기',
    description:
      '네트워크 없이 두 기기 간에 파일을 옮기세요. 한쪽 화면에 연속으로 나타나는 QR 코드를 다른 쪽 카메라로 읽습니다.',
    keywords: ['오프라인 파일 전송', '움직이는 QR 코드', '휴대폰 전송', '웹 파일 전송', '네트워크 없이 전송'],
  },
} satisfies Texts;
