import type {Texts} from './en.ts';

export default {
  head: {
    title: '2단계 인증기 – TOTP 코드 생성',
    description:
      'Base32 비밀 키나 otpauth URI로 2단계 인증에 쓰는 TOTP 코드를 생성하세요. 모든 계산은 기기에서 이루어집니다.',
    keywords: ['2단계 인증', 'TOTP 생성기', 'OTP 인증기', '일회용 비밀번호', 'otpauth'],
  },
} satisfies Texts;
