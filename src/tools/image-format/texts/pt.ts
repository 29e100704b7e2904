import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de formatos de imagem – PNG, JPEG e WebP',
    description: 'Converta imagens entre PNG, JPEG e WebP. As imagens não saem do seu dispositivo.',
    keywords: ['conversor de imagens', 'PNG para JPEG', 'JPEG para WebP', 'WebP para PNG'],
  },
  prompt: 'Arraste uma imagem aqui ou escolha um ficheiro do seu dispositivo',
  hint: 'Formatos suportados: JPEG, PNG, WebP, GIF e BMP · Até 25 MB',
  choose: 'Escolher imagem',
  tooLarge: 'O tamanho máximo da imagem é de 25 MB.',
  notAnImage: 'Escolha um ficheiro de imagem.',
  tooManyPixels: 'Cada imagem pode ter, no máximo, 40 milhões de píxeis.',
  failed: 'Não foi possível converter esta imagem. Escolha outra imagem ou formato e tente novamente.',
  target: 'Formato alvo',
  convert: 'Converter',
  originalFormat: 'Formato original',
  originalSize: 'Tamanho original',
  converted: 'Tamanho convertido: {format} · {size}',
} satisfies Texts;
