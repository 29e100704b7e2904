import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Imagem para PDF – Converter JPG, PNG e WebP',
    description: 'Ordene imagens JPG, PNG ou WebP e guarde-as num só PDF. As imagens não saem do seu dispositivo.',
    keywords: ['imagem para PDF', 'JPG para PDF', 'PNG para PDF', 'fotografias para PDF'],
  },
  picker: {
    prompt: 'Arraste as imagens aqui ou escolha ficheiros do seu dispositivo',
    hint: 'JPG, PNG, WebP e HEIC em dispositivos compatíveis. Até 20 imagens, num total máximo de 100 MB e 80 milhões de píxeis.',
    buttonLabel: 'Escolher imagens',
  },
  refusals: {
    type: 'Escolha uma imagem JPG, PNG, WebP ou HEIC, suportada pelo seu dispositivo.',
    size: 'Cada imagem deve ter 25 MB ou menos.',
    count: 'Pode adicionar até {limit} imagens.',
    totalSize: 'O tamanho total das imagens não pode ultrapassar 100 MB.',
  },
  list: {
    heading: 'Ordem das páginas',
    summary: '{count} imagens · {size}',
  },
  pageSize: {
    label: 'Tamanho da página',
    a4: 'A4 (orientação automática)',
    original: 'Ajustar a cada imagem',
  },
  margin: {
    label: 'Margem da página',
    none: 'Nenhum',
    small: 'Pequeno',
    large: 'Grande',
  },
  create: 'Criar PDF',
  creating: 'A criar PDF…',
  status: {
    converting: 'A converter imagens…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: 'Cada imagem pode ter, no máximo, 40 milhões de píxeis.',
    totalPixels: 'As imagens não podem ultrapassar um total de 80 milhões de píxeis.',
    unreadable:
      'Não foi possível ler “{name}”. Remova essa imagem e tente novamente; as outras imagens e sua ordem são preservadas.',
    other: 'O PDF não pôde ser criado. Verifique o espaço disponível e tente novamente.',
  },
  note: 'As imagens são processadas neste navegador e nunca são carregadas',
} satisfies Texts;
