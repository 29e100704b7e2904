import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Image Format Converter – PNG, JPEG and WebP',
    description: 'Convert pictures between PNG, JPEG and WebP. The images stay on your device.',
    keywords: ['image converter', 'PNG to JPEG', 'JPEG to WebP', 'WebP to PNG'],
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
  processedLocally: 'Processamento completo no seu navegador — os ficheiros nunca saem do seu dispositivo',
} satisfies Texts;
