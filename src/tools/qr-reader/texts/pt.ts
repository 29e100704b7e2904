import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Leitor de códigos QR – Ler o QR de uma imagem',
    description:
      'Leia o texto ou a ligação de um código QR numa fotografia ou captura de ecrã. A imagem não sai do seu dispositivo.',
    keywords: ['leitor de códigos QR', 'descodificador QR', 'digitalizar código QR', 'ler QR de uma imagem'],
  },
  picker: {
    prompt: 'Arraste uma imagem de código QR aqui ou escolha um ficheiro do seu dispositivo',
    hint: 'JPG, PNG ou WebP até 25 MB',
    buttonLabel: 'escolher imagem de código QR',
  },
  errors: {
    notAnImage: 'Escolha uma imagem JPG, PNG ou WebP que contenha um código QR.',
    fileTooLarge: 'A imagem deve ter 25 MB ou menos.',
    tooManyPixels: 'Cada imagem pode ter, no máximo, 40 milhões de píxeis.',
    noCode: 'Nenhum código QR foi encontrado. Tente uma imagem clara e completa com contraste mais forte.',
    unreadable: 'A imagem não foi lida. Escolha uma imagem intacta e tente novamente.',
  },
  reading: 'decodificação do código QR…',
  decoded: 'código QR decodificado.',
  preview: 'Imagem de código QR para decodificar',
  resultLabel: 'conteúdo decodificado',
  copy: 'copiar conteúdo',
  copied: 'Conteúdo decodificado copiado.',
  copyFailed:
    'O navegador não pôde copiar automaticamente. Selecione o texto decodificado abaixo e copie- o manualmente.',
  openLink: 'abrir link decodificado',
  privacy: 'A imagem e o conteúdo decodificado permanecem neste navegador e nunca são enviados',
} satisfies Texts;
