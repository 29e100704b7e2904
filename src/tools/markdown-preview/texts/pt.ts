import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Pré-visualização de Markdown – O resultado enquanto escreve',
    description: 'Escreva em Markdown e veja logo o resultado formatado. O texto não sai do seu dispositivo.',
    keywords: ['pré-visualização de Markdown', 'editor de Markdown', 'Markdown para HTML', 'visualizador de Markdown'],
  },
} satisfies Texts;
