import type {Texts} from './en.ts';

export default {
  home: {
    title: ['Ferramentas do dia a dia.', 'Prontas a usar.'],
    intro: 'Conte palavras, comprima imagens, organize ficheiros PDF e formate código.',
    offline: 'O essencial funciona offline',
    local: 'Ficheiros processados localmente',
    tools: 'ferramentas',
    messageTitle: 'Mensagem de leitura única',
    messageText: 'Envie um código QR offline para um só dispositivo ou crie uma ligação.',
    transferTitle: 'Transferência ótica de ficheiros',
    transferText: 'Aponte a câmara de um dispositivo para o ecrã de outro para passar um ficheiro.',
  },
  favorites: {
    title: 'Favoritos',
    intro:
      'Os seus favoritos ficam guardados neste dispositivo. Toque na estrela de uma ferramenta para a adicionar ou remover.',
  },
  settings: {
    title: 'Definições',
    intro: 'O essencial funciona offline.',
    language: 'Idioma',
    network: 'Rede',
    networkText: 'Para criar uma ligação de utilização única é necessário acesso à Internet',
    data: 'Dados',
    dataText: 'Os ficheiros são processados e as mensagens de leitura única são encriptadas neste dispositivo',
    keys: 'Chaves Vok',
    keysText: 'Este dispositivo protege a chave de cada QR de receção e elimina-a quando a mensagem é aberta',
    help: 'Ajuda e informações',
    website: 'Site e ferramentas online',
    websiteText: 'Abre no navegador e requer acesso à Internet',
    privacy: 'Privacidade',
    privacyText: 'Processamento local, Vok QR e ligações de utilização única',
    about: 'Acerca do Quorvane',
    aboutText: 'Os nossos princípios e as atualizações',
    version: 'Versão {version} · Edição offline multilingue',
  },
  notFound: {
    title: 'Página não encontrada',
    text: 'A página que procura não existe.',
    home: 'Voltar ao início',
  },
  messages: {
    title: 'Mensagens de leitura única',
    intro:
      'Envie uma mensagem QR offline para um dispositivo específico ou crie uma ligação que o destinatário possa abrir na Web.',
    description:
      'Envie uma mensagem QR offline para um dispositivo ou crie uma ligação de utilização única que abre na Web.',
  },
} satisfies Texts;
