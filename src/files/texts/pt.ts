/*
 * Holds the Portuguese wording, in the European form: "ficheiro", "partilhar" and "guardar". Like
 * the other translations it is data alone, with its keys set by the English texts and its values
 * free.
 */
import type {Texts} from './en.ts';

/**
 * `satisfies Texts` looks into the nested groups as well, so a key missing from
 * `sharedImages.links` is refused just as one at the top is. The numbers in `readFailed` repeat
 * those of the other languages and are tied to them by nothing but care.
 */
export default {
  saveImage: 'Guardar imagem',
  shareImage: 'Partilhar imagem',
  savePdf: 'Guardar PDF',
  sharePdf: 'Partilhar PDF',
  panel: {
    saving: 'A guardar…',
    sharing: 'A partilhar…',
    saveFailed: 'Não foi possível guardar o ficheiro. Tente novamente.',
    shareFailed: 'Não foi possível partilhar o ficheiro. Tente novamente.',
    shareReady: 'O ficheiro está pronto. Clique novamente em Partilhar.',
    unsupported: 'O seu dispositivo não pode partilhar este formato. Pode guardar o ficheiro.',
  },
  rename: {
    name: 'Nome do ficheiro',
    invalid: 'Utilize um nome de ficheiro mais curto, sem símbolos de caminho ou carateres de controlo.',
  },
  preview: {
    image: 'Pré-visualizar imagem',
    pdf: 'Pré-visualizar PDF',
    close: 'Fechar',
    previous: 'Anterior',
    next: 'Seguinte',
    page: 'Page {page} of {count}',
    unavailable: 'A pré-visualização não está disponível. Pode ainda guardar ou partilhar o ficheiro.',
  },
  sharedImages: {
    reading: 'A ler imagens partilhadas…',
    readFailed:
      'Não foi possível ler as imagens partilhadas. Escolha até 20 imagens, cada uma com um máximo de 25 MiB e 40 megapíxeis, num total máximo de 100 MiB.',
    otherUses: 'Outras utilizações para os originais partilhados',
    links: {
      'id-card-a4': 'Colocar as duas faces numa mesma página A4',
      'image-privacy': 'Ocultar, colocar marca de água ou juntar',
      'image-compress': 'Comprimir a versão original partilhada',
      'image-to-pdf': 'Criar um PDF a partir das versões originais partilhadas',
    },
  },
} satisfies Texts;
