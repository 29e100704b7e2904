import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON Escape, Unescape and Minify',
    description: 'Escape JSON for use inside a string, turn it back, or remove all needless white space.',
    keywords: ['JSON escape', 'JSON unescape', 'minify JSON', 'JSON string'],
  },
  escape: {
    placeholder: 'Incolla il testo a cui applicare l’escape…',
  },
  unescape: {
    placeholder: 'Incolla la stringa con escape…',
  },
  compress: {
    label: 'Minimizza',
    inputLabel: 'JSON da minimizzare',
    placeholder: 'Incolla il JSON da minimizzare…',
  },
  failure: 'Elaborazione non riuscita: controlla il testo',
} satisfies Texts;
