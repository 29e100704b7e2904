import type {Texts} from './en.ts';

export default {
  head: {
    title: 'RegEx-Tester – Treffer schon beim Tippen',
    description:
      'Testen Sie einen regulären Ausdruck an Ihrem Text und sehen Sie jeden Treffer schon beim Tippen hervorgehoben.',
    keywords: ['RegEx testen', 'regulärer Ausdruck', 'reguläre Ausdrücke testen', 'RegEx online'],
  },
} satisfies Texts;
