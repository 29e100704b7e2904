/*
 * Korean wording for the image forms, checked against the English keys.
 */
import type {Texts} from './en.ts';

/**
 * 4,000만 is 4,000 × 10,000, so the pixel limit is the same 40 million as in English.
 */
export default {
  prompt: '이미지를 여기에 놓거나 장치에서 파일을 선택하세요',
  hint: 'JPG, PNG, 또는 WebP 최대 25MB',
  choose: '이미지를 선택',
  format: '출력 형식',
  wrongType: 'JPG, PNG, 또는 WebP 형식의 이미지를 선택하세요.',
  tooLarge: '이미지는 25MB 이하여야 합니다.',
  tooManyPixels: '이미지 한 장당 4,000만 화소를 초과할 수 없습니다.',
  unreadable: '이 이미지를 읽을 수 없습니다. 손상되지 않은 JPG, PNG, 또는 WebP 파일을 선택하세요',
  processedLocally: '이미지는 이 브라우저에서 처리되며 업로드되지 않습니다',
  otherFormat: '장치에서 대신 {format} 형식으로 내보내기 완료',
} satisfies Texts;
