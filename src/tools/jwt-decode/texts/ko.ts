import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT 디코더 – 헤더, 페이로드, 만료 확인',
    description: 'JSON Web Token의 헤더와 페이로드를 읽고 만료되었는지 확인하세요. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JWT 디코더', 'JWT 디코딩', 'JSON Web Token', 'JWT 페이로드'],
  },
  token: 'JWT 토큰',
  decode: 'JWT 디코딩',
  empty: 'JWT를 붙여넣으세요',
  invalid: 'JWT 형식이 올바르지 않습니다',
  expired: '만료됨',
  unexpired: '만료되지 않음',
  unverified: '서명은 검증되지 않았습니다.',
  header: '헤더',
  payload: '페이로드',
  signature: '서명',
  privacy: '디코딩은 기기에서 이루어집니다. 이 도구는 서명을 검증하지 않습니다.',
} satisfies Texts;
