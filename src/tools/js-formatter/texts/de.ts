import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JS/HTML-Formatierer – formatieren und minimieren',
    description: 'Formatieren oder minimieren Sie JavaScript und HTML. Ihr Code bleibt auf Ihrem Gerät.',
    keywords: ['JavaScript formatieren', 'HTML formatieren', 'JS-Beautifier', 'JavaScript minimieren'],
  },
  inputLabel: 'Eingabe {name} Code',
  placeholder: 'Fügen Sie hier Ihr {name} Code ein...',
  blankInput: 'Geben Sie bitte einen Code ein',
  unchanged: 'Kein Whitespace konnte sicher entfernt werden, der Originalcode wird angezeigt.',
} satisfies Texts;
