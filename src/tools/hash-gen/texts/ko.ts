import type {Texts} from './en.ts';

export default {
  head: {
    title: '해시 생성기 – SHA-1, SHA-256, SHA-512',
    description: '텍스트의 SHA-1, SHA-256, SHA-384, SHA-512 해시를 기기에서 계산하세요.',
    keywords: ['해시 생성기', '해시값 계산', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
} satisfies Texts;
