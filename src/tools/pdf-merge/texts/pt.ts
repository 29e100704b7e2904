import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unir PDF – Juntar vários PDF num só',
    description: 'Ordene ficheiros PDF e junte-os num só documento. Os ficheiros não saem do seu dispositivo.',
    keywords: ['unir PDF', 'combinar PDF', 'juntar PDF', 'agrupar ficheiros PDF'],
  },
} satisfies Texts;
