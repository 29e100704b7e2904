import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de formatos de imagem – PNG, JPEG e WebP',
    description: 'Converta imagens entre PNG, JPEG e WebP. As imagens não saem do seu dispositivo.',
    keywords: ['conversor de imagens', 'PNG para JPEG', 'JPEG para WebP', 'WebP para PNG'],
  },
} satisfies Texts;
