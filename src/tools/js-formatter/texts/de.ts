import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML-Formatierer – formatieren und minimieren',
    description: 'Formatieren oder minimieren Sie JavaScript und HTML. Ihr Code bleibt auf Ihrem Gerät.',
    keywords: ['JavaScript formatieren', 'HTML formatieren', 'JS-Beautifier', 'JavaScript minimieren'],
  },
} satisfies Texts;
