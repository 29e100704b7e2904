import type {Texts} from './en.ts';

export default {
  description: '파일 작업에 매일 쓰는 오프라인 도구 모음입니다. 한 번만 열리는 QR 메시지도 보낼 수 있습니다.',
  brandLabel: 'Quorvane 홈',
  navigationLabel: '기본 탐색',
  tabs: {
    home: '홈',
    tools: '도구',
    favorites: '즐겨찾기',
    settings: '설정',
  },
  addFavorite: '즐겨찾기에 추가',
  removeFavorite: '즐겨찾기에서 제거',
  back: '이 도구를 열었던 페이지로 돌아가기',
  shareTool: '도구 공유',
  shareThisTool: '이 도구 공유',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: '이 도구 링크를 수동으로 복사',
  errorTitle: '오류가 발생했습니다',
  errorMessage: '페이지가 로드되지 않았습니다. 다시 시도해 주세요.',
  retry: '다시 시도',
} satisfies Texts;
