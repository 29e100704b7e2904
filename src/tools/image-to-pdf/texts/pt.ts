import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Imagem para PDF – Converter JPG, PNG e WebP',
    description: 'Ordene imagens JPG, PNG ou WebP e guarde-as num só PDF. As imagens não saem do seu dispositivo.',
    keywords: ['imagem para PDF', 'JPG para PDF', 'PNG para PDF', 'fotografias para PDF'],
  },
} satisfies Texts;
