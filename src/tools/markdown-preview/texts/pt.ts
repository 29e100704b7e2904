import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Pré-visualização de Markdown – O resultado enquanto escreve',
    description: 'Escreva em Markdown e veja logo o resultado formatado. O texto não sai do seu dispositivo.',
    keywords: ['pré-visualização de Markdown', 'editor de Markdown', 'Markdown para HTML', 'visualizador de Markdown'],
  },
  loadSample: 'Carregar Exemplo',
  copy: 'Copiar HTML',
  copied: 'Copiado ✓',
  placeholder: 'Escreva aqui a sua marcação...',
  preview: 'Pré-visualização',
  emptyHint: 'A pré-visualização aparece aqui…',
  imageMarker: 'Imagem externa não carregada',
  failed: 'Não é possível pré-visualizar este texto. Experimente um excerto mais curto.',
} satisfies Texts;
