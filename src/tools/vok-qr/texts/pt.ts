import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR',
    description: 'Envie uma mensagem QR offline para um dispositivo específico. Só abre uma vez.',
    keywords: ['vok', 'mensagem offline', 'QR de utilização única', 'QR de receção'],
  },
  name: 'Vok QR',
  restoring: 'A retomar o processo em curso…',
  choose: {
    heading: 'Como pretende enviar?',
    headingQrOnly: 'Enviar ou receber uma mensagem Vok QR',
    link: {
      title: 'Enviar uma ligação',
      hint: 'Requer Internet. O destinatário pode ler uma vez no navegador, sem a aplicação.',
    },
    send: {
      title: 'Enviar para um dispositivo específico',
      hint: 'Offline. Leia o QR de receção Vok do destinatário para encriptar a resposta.',
    },
    receive: {
      title: 'Receber neste dispositivo',
      hint: 'Crie um QR de receção Vok e volte aqui para abrir a resposta.',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'A iniciar o armazenamento seguro…',
    failed:
      'Não foi possível iniciar o armazenamento seguro, pelo que a receção está temporariamente desativada. Reinicie a aplicação para tentar novamente.',
  },
  journey: {
    receive: 'Receber uma mensagem secreta',
    send: 'Enviar uma mensagem secreta',
    step: '{label} · Passo {n} de 3',
    createLink: 'Criar uma ligação de utilização única',
  },
  reset: {
    button: 'Recomeçar',
    warning: 'Recomeçar destrói a chave atual. Qualquer QR de receção já enviado deixa de funcionar.',
    discard: 'Destruir e recomeçar',
    keep: 'Manter este processo',
    failed: 'A chave de um uso único atual não pôde ser descartada de forma segura. Tente novamente.',
  },
  steps: {
    create: 'Criar um código QR de receção',
    share: 'Dar o QR code da caixa de entrada ao remetente',
    open: 'Abrir a mensagem secreta devolvida',
    inbox: 'Importar o QR de receção do destinatário',
    message: 'Escrever a mensagem secreta',
    result: 'Devolver o QR da mensagem',
  },
  create: {
    heading: 'Criar uma caixa de entrada neste dispositivo',
    hint: 'O QR de receção é válido por 24 horas. A chave privada de utilização única nunca sai deste dispositivo e é destruída após a abertura.',
    button: 'Criar QR de receção',
    busy: 'A criar…',
  },
  share: {
    nextTitle: 'Quando chegar o QR da mensagem',
    nextHint: 'Abra-o aqui, sem criar outro QR de receção',
    nextButton: 'Importar mensagem',
    image: 'Código QR de receção de utilização única',
    hint: 'Envie este QR de receção à outra pessoa. A mensagem expira ao mesmo tempo que o código; as 24 horas não recomeçam. Volte aqui quando receber o QR da mensagem.',
  },
  open: {
    heading: 'Importar o QR da mensagem recebida',
    hint: 'Após a verificação, a chave é logo destruída e a mensagem fica visível durante 30 segundos.',
    importLabel: 'Escolha uma imagem ou leia o código com a câmara',
    imported: 'QR da mensagem importado',
    importedHint: 'Ainda não está aberta. A chave só é destruída ao tocar no botão abaixo.',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: 'Ler uma vez e destruir a chave',
    busy: 'A abrir…',
    importOther: 'Importar outro QR de mensagem',
  },
  opened: {
    heading: 'Mensagem aberta. Fica visível durante 30 segundos.',
    timer: 'Oculto em {n}s',
  },
  finished: {
    heading: 'Esta mensagem já não existe',
    hint: 'A mensagem está oculta e a chave de utilização única foi destruída, pelo que não pode voltar a ser aberta. Crie um novo QR de receção para receber outra mensagem.',
    button: 'Receber outra mensagem',
  },
  notices: {
    notInForeground: 'A aplicação não está na frente. A mensagem não foi aberta.',
    captureActive:
      'A captura de ecrã, o espelhamento ou o AirPlay está ativo. Pare-o antes de abrir; a chave ainda está intacta.',
    changedWhileOpening:
      'O estado da aplicação mudou ao abrir. A chave de uma vez foi apagada e a mensagem não será exibida.',
    background: 'A aplicação passou para segundo plano. A mensagem ficou permanentemente oculta.',
    captureStarted: 'Detetou-se captura de ecrã, mirroring ou AirPlay. A mensagem ficou permanentemente oculta.',
    screenshot: 'O iOS detectou uma captura de ecrã. A mensagem ficou oculta, mas a notificação chega após a captura.',
    timeIsUp: 'A janela de exibição terminou. A mensagem ficou permanentemente oculta.',
  },
  inbox: {
    heading: 'É necessário o QR de receção do destinatário',
    hint: 'Um QR de receção criado por si nunca é reutilizado aqui. Importe o código do destinatário.',
    importLabel: 'Escolha a imagem recebida ou leia diretamente o ecrã da outra pessoa',
  },
  message: {
    imported: 'QR de receção do destinatário importado',
    importedHint: 'Foi carregado apenas o endereço de encriptação. O destinatário ainda não leu nada.',
    label: 'Mensagem secreta',
    placeholder: 'Escreva algo para ser lido só uma vez…',
    counter: '{n} / {max} bytes',
    tooLong: ' · Shorten your message to continue',
    button: 'Criar QR da mensagem',
    busy: 'A encriptar…',
    importOther: 'Importar outro QR de receção',
  },
  result: {
    image: 'Mensagem Vok QR encriptada',
    hint: 'Devolva este QR ao destinatário. Só o dispositivo que criou o QR de receção o pode abrir.',
  },
  shareQr: 'Partilhar código QR',
  import: {
    photo: 'Escolher das fotografias',
    reading: 'A ler…',
    photoHint: 'Usar uma imagem guardada do código QR',
    scan: 'Ler código QR',
    scanHint: 'Abrir o leitor com a câmara',
  },
  scanner: {
    name: 'Leitor de QR',
    preview: 'Pré-visualização da câmara',
    guidance: 'Enquadre o código QR por inteiro',
    close: 'Fechar leitor',
  },
  details: {
    summary: 'Plataformas e segurança',
    beforeLink:
      'O site e as aplicações para iOS e Android funcionam em conjunto: o destinatário cria um QR de receção, o remetente devolve o QR da mensagem e o destinatário abre-o. ',
    link: 'Abrir o Vok QR no site',
    afterLink:
      '. Para carregar a página é preciso acesso à Internet, mas a encriptação e a desencriptação são feitas no dispositivo.',
    screenshots:
      'O iOS oculta o conteúdo quando o sistema indica uma captura ou gravação de ecrã. O Android usa uma janela segura para bloquear capturas e ecrãs não seguros. O site não consegue bloquear capturas, e nenhuma plataforma impede que outro dispositivo fotografe o ecrã.',
  },
  errors: {
    INVALID_INBOX: 'Este não é um QR de receção válido',
    INBOX_EXPIRED: 'Esta caixa de entrada de uso único expirou',
    INVALID_MESSAGE_LENGTH: 'Insira uma mensagem com no máximo 900 bytes',
    WRONG_INBOX:
      'A mensagem foi enviada para uma caixa de entrada diferente. Importa a mensagem para a caixa de entrada atual.',
    INVALID_CAPSULE: 'Esta mensagem Vok QR não é válida',
    CAPSULE_EXPIRED: 'Esta mensagem expirou',
    KEY_DESTROYED: 'A chave única foi removida, por isso a mensagem não pode ser aberta novamente',
    DECRYPTION_FAILED: 'A cápsula falhou na verificação e pode ter sido alterada',
    NATIVE_FAILURE: 'O módulo de segurança do sistema está temporariamente indisponível',
    INVALID_IMAGE: 'O código QR não pôde ser guardado. Crie-o novamente e tente novamente.',
    QR_NOT_FOUND: 'Nenhum código QR foi encontrado nessa imagem',
    IMAGE_TOO_LARGE: 'Escolha uma imagem QR com menos de 25 MB e menos de 40 milhões de píxeis',
    CAMERA_NOT_AVAILABLE: 'A câmara não pôde abrir-se. Permite acesso à câmara ou escolhe uma imagem QR em vez disso.',
  },
  generalError: 'Ocorreu um erro. Verifique o código QR e tente novamente.',
} satisfies Texts;
