import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Anteprima Markdown – Vedi il risultato mentre scrivi',
    description: 'Scrivi in Markdown e guarda subito il risultato formattato. Il testo resta sul tuo dispositivo.',
    keywords: ['anteprima Markdown', 'editor Markdown', 'da Markdown a HTML', 'visualizzatore Markdown'],
  },
} satisfies Texts;
