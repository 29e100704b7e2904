import type {Texts} from './en.ts';

export default {
  head: {
    title: 'HTML 이스케이프 – 특수 문자와 엔티티 상호 변환',
    description: '텍스트를 HTML에 안전하게 넣을 수 있도록 이스케이프하고, 엔티티를 원래 문자로 되돌리세요.',
    keywords: ['HTML 이스케이프', 'HTML 언이스케이프', 'HTML 엔티티', 'HTML 특수 문자'],
  },
  escape: {
    placeholder: 'HTML을 입력하세요. 예: <div class="test">',
  },
  unescape: {
    placeholder: '이스케이프된 텍스트를 입력하세요. 예: &lt;div&gt;',
  },
} satisfies Texts;
