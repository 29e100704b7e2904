import type {Texts} from './en.ts';

export default {
  head: {
    title: '마크다운 미리보기 – 작성하면서 바로 확인',
    description: '마크다운을 작성하고 서식이 적용된 모습을 바로 확인하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['마크다운 미리보기', '마크다운 에디터', '마크다운 HTML 변환', 'Markdown'],
  },
  loadSample: '예시 로드',
  copy: 'HTML 복사',
  copied: '복사됨 ✓',
  placeholder: '마크다운을 입력하세요...',
  preview: '미리보기',
  emptyHint: '여기에 미리보기가 표시됩니다…',
  imageMarker: '외부 이미지를 불러오지 않았습니다',
  failed: '이 텍스트는 미리 볼 수 없습니다. 더 짧게 줄여 보세요.',
} satisfies Texts;
