import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT 디코더 – 헤더, 페이로드, 만료 확인',
    description: 'JSON Web Token의 헤더와 페이로드를 읽고 만료되었는지 확인하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JWT 디코더', 'JWT 디코딩', 'JSON Web Token', 'JWT 페이로드'],
  },
} satisfies Texts;
