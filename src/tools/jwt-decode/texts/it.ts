import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Decodificatore JWT – Header, payload e scadenza',
    description:
      'Leggi header e payload di un JSON Web Token e controlla se è scaduto. Il token resta sul tuo dispositivo.',
    keywords: ['decodificatore JWT', 'JSON Web Token', 'decodificare JWT', 'payload JWT'],
  },
} satisfies Texts;
