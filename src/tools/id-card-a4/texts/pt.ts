/*
 * Portuguese wording of the A4 ID card tool, in the European usage, as in "câmara" and
 * "partilhadas", typed after the English texts.
 */
import type {Texts} from './en.ts';

/**
 * `pdfError` is shown for every failure of the export except a library that failed, so its hint
 * about memory is advice and not a diagnosis. `corners` must keep the clockwise order from the top
 * left: bottom right comes before bottom left, unlike in reading order, and the compiler wouldn't
 * notice a swap.
 */
export default {
  head: {
    title: 'Documento de identificação em A4',
    description:
      'Alinhe os dois lados de um cartão, indique a finalidade numa marca de água e imprima em tamanho real numa folha A4.',
    keywords: ['cartão de cidadão', 'identidade', 'A4', 'frente e verso', 'fotocópia', 'PDF', 'marca de água'],
  },
  sides: ['Frente', 'Verso'],
  photos: 'Fotografias do cartão',
  pick: 'Escolher foto',
  change: 'Substituir',
  shoot: 'Câmara',
  swap: 'Trocar lados',
  adjust: 'Alinhar cantos',
  guide:
    'Arraste cada ponto para um canto do cartão ou toque no ponto e depois no canto. Use as teclas de seta para ajustes finos.',
  corners: ['Canto superior esquerdo', 'Canto superior direito', 'Canto inferior direito', 'Canto inferior esquerdo'],
  rotate: 'Rodar à direita',
  preview: 'Pré-visualização da folha A4',
  watermark: 'Marca de água com a finalidade (opcional)',
  placeholder: 'p. ex., Apenas para matrícula',
  print: 'Imprima em A4, em tamanho real (100%).',
  measure: 'Cada lado mede 85,60 × 53,98 mm',
  make: 'Criar PDF de uma página',
  busy: 'A processar…',
  adjustSide: 'Ajustar',
  capture: 'Tirar fotografia',
  cancel: 'Fechar câmara',
  cameraError:
    'Não foi possível abrir a câmara. Verifique as permissões da câmara ou escolha uma fotografia existente.',
  readError:
    'Escolha uma imagem JPG, PNG, WebP ou HEIC suportada, com um máximo de 25 MiB e 40 megapíxeis por fotografia.',
  pdfError: 'Não foi possível criar o PDF. Verifique a memória disponível e tente novamente.',
  needTwo: 'Escolha uma fotografia para cada lado.',
  available: 'O PDF de uma página está pronto.',
  readingShared: 'A ler fotografias partilhadas…',
  sharedError: 'Não foi possível ler as fotografias partilhadas. Escolha-as novamente.',
} satisfies Texts;
