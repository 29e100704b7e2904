import type {Texts} from './en.ts';

export default {
  description: 'Ferramentas offline para os ficheiros do dia a dia e mensagens QR que só abrem uma vez.',
  brandLabel: 'Quorvane',
  navigationLabel: 'Navegação principal',
  tabs: {
    home: 'Início',
    tools: 'Ferramentas',
    favorites: 'Favoritos',
    settings: 'Definições',
  },
  addFavorite: 'Adicionar aos favoritos',
  removeFavorite: 'Remover dos favoritos',
  back: 'Volta à página que abriu esta ferramenta',
  shareTool: 'Partilhar ferramenta',
  shareThisTool: 'Partilhar esta ferramenta',
  toolLinkCopied: 'Tool link copied',
  copyToolLink: 'Copie manualmente o enlace desta ferramenta',
  errorTitle: 'Ocorreu um erro',
  errorMessage: 'A página falhou ao carregar. Por favor, tente novamente.',
  retry: 'Tentar novamente',
} satisfies Texts;
