import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formattatore JS/HTML – Formatta e minimizza',
    description: 'Formatta o minimizza JavaScript e HTML. Il codice resta sul tuo dispositivo.',
    keywords: ['formattare JavaScript', 'formattare HTML', 'indentare JS', 'minimizzare JavaScript'],
  },
} satisfies Texts;
