import type {Texts} from './en.ts';

export default {
  head: {
    title: '2단계 인증기 – TOTP 코드 생성',
    description:
      'Base32 비밀 키나 otpauth URI로 2단계 인증에 쓰는 TOTP 코드를 생성하세요. 모든 계산은 기기에서 이루어집니다.',
    keywords: ['2단계 인증', 'TOTP 생성기', 'OTP 인증기', '일회용 비밀번호', 'otpauth'],
  },
  secret: {
    label: '여기에 2FA 키 붙여넣기',
    placeholder: '키 또는 otpauth URI',
    clear: '키 지우기',
    show: '키 표시',
    hide: '키 숨기기',
    help: 'Base32 키나 전체 otpauth URI를 붙여넣으세요. 공백, 하이픈, 끝의 ‘=’는 있어도 됩니다.',
    uriHelp: '계정, 알고리즘, 자릿수, 갱신 주기는 URI에서 읽어 옵니다.',
  },
  paste: {
    label: '클립보드에서 붙여넣기',
    failed: '클립보드를 읽을 수 없습니다. 입력란을 길게 눌러 붙여넣으세요.',
    empty: '클립보드에 텍스트가 없습니다',
  },
  privacy:
    '비밀 키를 붙여넣으면 코드가 바로 표시됩니다. 키는 이 페이지의 메모리에만 있으며 전송되거나 저장되지 않습니다. 새로고침하거나 페이지를 나가면 지워집니다.',
  settings: {
    heading: '수동 설정',
    algorithm: '알고리즘',
    digits: '코드 길이',
    digitsChoice: '{digits}자리',
    period: '갱신 주기',
    periodChoice: '{seconds}초',
  },
  code: {
    heading: '일회용 코드',
    awaited: '비밀 키를 입력하면 코드가 바로 표시됩니다',
    copy: '일회용 코드 복사',
    copied: '복사됨',
    refresh: '{seconds}초 후 갱신',
    digits: '{digits}자리',
  },
  errors: {
    SECRET_TOO_SHORT: '비밀 키가 너무 짧습니다. 끝까지 복사했는지 확인하세요.',
    INVALID_BASE32: '비밀 키가 올바른 Base32가 아닙니다. A–Z와 2–7만 사용할 수 있습니다.',
    INVALID_URI: 'otpauth URI가 올바르지 않습니다',
    TOTP_ONLY: '이 도구는 시간 기반 TOTP만 지원하며 HOTP는 지원하지 않습니다',
    UNSUPPORTED_ALGORITHM: 'URI가 지원되지 않는 알고리즘을 사용합니다',
    UNSUPPORTED_DIGITS: 'URI의 코드 길이는 6자리 또는 8자리여야 합니다',
    INVALID_PERIOD: 'URI의 갱신 주기는 15초에서 120초 사이여야 합니다',
    WEB_CRYPTO_UNAVAILABLE: '이 브라우저에서는 코드를 안전하게 계산할 수 없습니다',
  },
  unreadable: '비밀 키를 읽을 수 없습니다. 입력한 내용을 확인하세요.',
} satisfies Texts;
