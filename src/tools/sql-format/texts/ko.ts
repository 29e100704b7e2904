import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL 서식 지정 – 쿼리를 읽기 쉽게 정리',
    description: '사용하는 데이터베이스의 SQL에 맞춰 원하는 들여쓰기로 쿼리를 정리하세요.',
    keywords: ['SQL 포맷터', 'SQL 정렬', 'SQL 쿼리 정리', 'SQL 들여쓰기'],
  },
} satisfies Texts;
