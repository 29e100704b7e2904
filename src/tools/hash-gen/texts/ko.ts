import type {Texts} from './en.ts';

export default {
  head: {
    title: '해시 생성기 – SHA-1, SHA-256, SHA-512',
    description: '텍스트의 SHA-1, SHA-256, SHA-384, SHA-512 해시를 기기에서 계산하세요.',
    keywords: ['해시 생성기', '해시값 계산', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
  placeholder: '해시할 텍스트를 입력하세요…',
  hint: '입력을 멈추면 네 가지 해시값이 자동으로 업데이트됩니다.',
  note: '모든 처리는 브라우저에서 이루어지며 데이터는 기기 밖으로 전송되지 않습니다',
} satisfies Texts;
