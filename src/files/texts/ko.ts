/*
 * Holds the Korean wording under the keys that the English object defines; the type import serves
 * the check alone and is gone at run time.
 */
import type {Texts} from './en.ts';

/**
 * As 만 is ten thousand, 4,000만 in `readFailed` makes 40 million pixels, the English 40 megapixels.
 * Convert it when that limit changes.
 */
export default {
  saveImage: '이미지 저장',
  shareImage: '이미지 공유',
  savePdf: 'PDF 저장',
  sharePdf: 'PDF 공유',
  panel: {
    saving: '저장 중…',
    sharing: '공유 중…',
    saveFailed: '파일을 저장할 수 없습니다. 다시 시도하세요.',
    shareFailed: '파일을 공유할 수 없습니다. 다시 시도하세요.',
    shareReady: '파일이 준비되었습니다. 다시 공유를 누르세요.',
    unsupported: '이 기기는 이 형식을 공유할 수 없습니다. 파일을 저장할 수 있습니다.',
  },
  rename: {
    name: '파일 이름',
    invalid: '경로 기호나 제어 문자를 제외한 더 짧은 파일 이름을 입력하세요.',
  },
  preview: {
    image: '이미지 미리보기',
    pdf: 'PDF 미리보기',
    close: '닫기',
    previous: '이전',
    next: '다음',
    page: 'Page {page} of {count}',
    unavailable: '미리보기가 제공되지 않습니다. 파일을 저장하거나 공유할 수는 있습니다.',
  },
  sharedImages: {
    reading: '공유된 이미지를 읽고 있습니다…',
    readFailed:
      '공유한 이미지를 읽을 수 없습니다. 최대 20장을 선택하세요. 한 장당 25 MiB와 4,000만 화소 이하, 전체 용량은 100 MiB 이하여야 합니다.',
    otherUses: '공유 원본의 다른 활용 방법',
    links: {
      'id-card-a4': '양쪽을 하나의 A4 페이지에 배치',
      'image-privacy': '가리기, 워터마크 또는 이어 붙이기',
      'image-compress': '공유 원본을 압축합니다',
      'image-to-pdf': '공유 원본에서 PDF를 생성합니다',
    },
  },
} satisfies Texts;
