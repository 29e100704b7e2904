import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Escape e minimizzazione JSON',
    description:
      'Applica l’escape a un testo per usarlo in una stringa JSON, rimuovilo o elimina gli spazi superflui da un JSON.',
    keywords: ['escape JSON', 'unescape JSON', 'minimizzare JSON', 'stringa JSON'],
  },
  escape: {
    placeholder: 'Incolla il testo a cui applicare l’escape…',
  },
  unescape: {
    placeholder: 'Incolla la stringa con escape…',
  },
  compress: {
    label: 'Minimizza',
    inputLabel: 'Input JSON',
    placeholder: 'Incolla il JSON da minimizzare…',
  },
  failure: 'Elaborazione non riuscita: controlla il testo',
} satisfies Texts;
