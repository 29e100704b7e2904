import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de códigos QR – Guardar em PNG',
    description:
      'Transforme um texto ou um endereço Web num código QR e guarde-o como imagem PNG. O código é criado no seu dispositivo.',
    keywords: ['gerador de códigos QR', 'criar código QR', 'código QR em PNG', 'URL para código QR'],
  },
  workspace: 'Modo de código QR',
  tabList: 'Escolha um modo de código QR',
  plain: {
    tab: 'QR padrão',
    hint: 'Código QR padrão, sem criptografia. Quem o tiver pode ler o seu conteúdo.',
    loading: 'A carregar códigos QR padrão…',
  },
  vok: {
    tab: 'Cifrada com Vok',
    hint: 'As mensagens Vok QR são encriptadas de ponta a ponta. Apenas o dispositivo que criou o QR de receção pode abrir uma mensagem QR, uma única vez. Alterar o modo oculta o conteúdo sensível e desativa a câmara.',
    loading: 'A carregar a cifra Vok…',
  },
  form: {
    label: 'Texto ou URL',
    size: 'Tamanho',
    hint: 'O código QR atualiza automaticamente à medida que escreve ou altera o seu tamanho.',
    failure: 'Impossível gerar um código QR. Verifique a entrada e tente novamente.',
    image: 'Código QR',
    save: 'Guardar código QR',
    share: 'Partilhar o código QR',
    copy: 'Copiar texto',
  },
} satisfies Texts;
