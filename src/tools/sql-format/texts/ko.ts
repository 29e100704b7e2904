import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL 서식 지정 – 쿼리를 읽기 쉽게 정리',
    description: '사용하는 데이터베이스의 SQL에 맞춰 원하는 들여쓰기로 쿼리를 정리하세요.',
    keywords: ['SQL 포맷터', 'SQL 정렬', 'SQL 쿼리 정리', 'SQL 들여쓰기'],
  },
  inputLabel: 'SQL 입력',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: '언어',
  indent: 'Indent',
  indents: {2: '2칸', 4: '4칸'},
  keywords: '키워드',
  uppercaseKeywords: '키워드 대문자',
  run: {format: 'SQL 형식화', minify: 'SQL 압축'},
  blankInput: '포맷할 SQL을 입력해 주세요',
  failurePrefix: '',
  unchanged: '안전하게 공백을 제거할 수 없었습니다. 원본 SQL이 표시됩니다.',
  heading: 'SQL 결과',
} satisfies Texts;
