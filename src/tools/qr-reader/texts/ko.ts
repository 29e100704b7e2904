import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QR 코드 리더 – 이미지와 스크린샷에서 읽기',
    description: '사진이나 스크린샷에 있는 QR 코드에서 텍스트나 링크를 읽으세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['QR 코드 리더', 'QR 코드 스캔', 'QR 코드 이미지', 'QR 코드 인식'],
  },
  picker: {
    prompt: '여기로 QR 코드 이미지를 드롭하거나 장치에서 파일을 선택하세요',
    hint: 'JPG, PNG, 또는 WebP 최대 25MB',
    buttonLabel: 'QR 코드 이미지 선택',
  },
  errors: {
    notAnImage: 'QR 코드를 포함한 JPG, PNG, 또는 WebP 이미지를 선택하세요.',
    fileTooLarge: '이미지는 25MB 이하여야 합니다.',
    tooManyPixels: '이미지 한 장당 4,000만 화소를 초과할 수 없습니다.',
    noCode: 'QR 코드가 발견되지 않았어요. 더 선명하고 대비가 좋은 이미지를 다시 시도해 주세요.',
    unreadable: '이 이미지는 읽기 어려워요. 손상되지 않은 이미지를 다시 선택하고 시도해 주세요.',
  },
  reading: 'QR 코드를 디코딩 중…',
  decoded: 'QR 코드가 디코딩되었습니다.',
  preview: 'QR 코드 이미지 해독',
  resultLabel: '디코딩된 내용',
  copy: '내용 복사',
  copied: '디코딩된 내용이 복사되었습니다.',
  copyFailed: '브라우저는 자동으로 복사 할 수 없습니다. 아래에서 디코딩 텍스트를 선택하고 수동으로 복사하십시오.',
  openLink: '디코딩된 링크 열기',
  privacy: '이미지와 해석된 내용은 이 브라우저에서만 처리되며 업로드되지 않아요.',
} satisfies Texts;
