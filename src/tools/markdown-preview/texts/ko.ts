import type {Texts} from './en.ts';

export default {
  head: {
    title: '마크다운 미리보기 – 작성하면서 바로 확인',
    description: '마크다운을 작성하고 서식이 적용된 모습을 바로 확인하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['마크다운 미리보기', '마크다운 에디터', '마크다운 HTML 변환', 'Markdown'],
  },
} satisfies Texts;
