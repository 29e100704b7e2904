import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vista previa de Markdown – El resultado mientras escribes',
    description: 'Escribe en Markdown y mira al momento el resultado con formato. El texto no sale de tu dispositivo.',
    keywords: ['vista previa de Markdown', 'editor de Markdown', 'Markdown a HTML', 'visor de Markdown'],
  },
} satisfies Texts;
