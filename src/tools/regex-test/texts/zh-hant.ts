import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Regex Tester – Matches While You Type',
    description: 'Test a regular expression against your text and see every match highlighted as you type.',
    keywords: ['regex tester', 'regular expression', 'regex match', 'test regex'],
  },
} satisfies Texts;
