/*
 * Holds the Portuguese wording for the QR code file transfer, with European terms such as
 * ficheiro, ecrã and telemóvel. The default object separates what the sending screen says from
 * what the receiving screen says, and keeps the page head and the errors in groups of their own.
 * Names in braces are placeholders for values that change during a transfer, such as the loop, the
 * frame or the number of blocks received. Nothing is computed here; the link to Texts exists for
 * the compiler alone, which checks the groups and keys.
 */
import type {Texts} from './en.ts';

/**
 * Each error names the user's next step, and the steps differ: unreadable and frames send the user
 * back to picking a file, camera points to the system settings, and integrity asks for the scan to
 * go on, so a rewording must keep that advice. scanning.remainingUnknown covers the time before
 * the file is recognised, when there is no number yet for {count} in scanning.remaining. "Retomar"
 * in paused is the label in playing.resume, and «Receber um ficheiro» in choice.introduction is
 * roles.receive.title; they have to stay the same.
 */
export default {
  head: {
    title: 'Transferência ótica de ficheiros – Enviar por códigos QR',
    description:
      'Passe um ficheiro de um dispositivo para outro sem rede: um mostra códigos QR no ecrã e o outro lê-os com a câmara.',
    keywords: [
      'transferir ficheiros offline',
      'QR animado',
      'passar para o telemóvel',
      'transferência de ficheiros na Web',
      'enviar sem rede',
    ],
  },
  roles: {
    send: {
      title: 'Enviar um ficheiro',
      line: 'Mostre o ficheiro como uma sequência de códigos QR.',
    },
    receive: {
      title: 'Receber um ficheiro',
      line: 'Abra a câmara e mantenha-a apontada ao dispositivo emissor.',
    },
  },
  offlineNotice:
    'A transferência usa apenas códigos QR no ecrã e a câmara do outro dispositivo. Não é necessária uma rede nem um servidor.',
  surface: 'The app',
  choice: {
    heading: 'Escolha o ficheiro a enviar',
    introduction:
      'Ideal para ficheiros pequenos. No outro dispositivo, abra «Receber um ficheiro» e aponte a câmara aos códigos QR deste ecrã.',
    choose: 'Escolher ficheiro',
    preparing: 'A preparar os códigos QR…',
    preparingStatus: 'Preparing QR frames…',
    limit: 'Apoia um ficheiro até {limit}',
    sample: 'Enviar um ficheiro de exemplo',
    back: 'Voltar a enviar ou receber',
  },
  playing: {
    heading: 'Continue a ler com o dispositivo recetor',
    changeFile: 'Mudar de ficheiro',
    code: 'Código QR de transferência do ficheiro, em rápida mudança',
    loop: 'Ciclo de reprodução {loop}',
    frames: '{frame} / {length} fotogramas',
    firstFrame: 'A preparar o 1.º fotograma',
    progress: 'Progresso do ciclo de reprodução atual',
    pause: 'Pausar',
    resume: 'Retomar',
    end: 'Terminar envio',
    notice:
      'A transferência usa apenas o ecrã e a câmara. Quando o ficheiro for recebido, pare manualmente a reprodução dos códigos QR no dispositivo emissor.',
  },
  sendStatus: {
    active: 'Transferência QR offline · {fps} FPS',
    'background-paused':
      '{surface} passou para segundo plano e a transferência QR parou. É retomada automaticamente ao voltar.',
    resumed: '{surface} voltou ao primeiro plano. A transferência QR foi retomada automaticamente.',
  },
  paused: {
    title: 'Transferência suspensa',
    detail: 'Selecione "Retomar" abaixo para prosseguir com a transferência QR',
    status: 'A transferência está em pausa e nada está a ser enviado. Selecione «Retomar» para continuar.',
  },
  stopped: {
    title: 'Transferência interrompida inesperadamente',
    detail: 'Veja o erro abaixo e volte a escolher o ficheiro',
    status: 'A transferência parou inesperadamente. Siga as indicações do erro abaixo.',
  },
  scanning: {
    heading: 'Mantenha a câmara apontada ao ecrã emissor',
    introduction:
      'Mantenha os dois dispositivos desbloqueados, com a aplicação em primeiro plano. Os fotogramas repetidos não afetam o progresso.',
    waiting: 'À espera do ficheiro',
    startAnywhere: 'Comece em qualquer ponto',
    receiving: 'A receber',
    blocks: '{received} / {total} blocos de dados · {percent}%',
    progress: 'Progresso da receção do ficheiro',
    notSeen: 'Não detectado — coloque todos os cantos dentro, aguarde o foco e evite reflexos',
    remainingUnknown: 'O número de blocos em falta aparece quando o ficheiro for reconhecido',
    remaining: '{count} blocos de dados restantes · mantenha o QR inteiro no quadro',
    verifying: 'Todos os blocos descodificados · a verificar a integridade',
    camera: 'Imagem da câmara para ler os códigos QR do ficheiro',
    cancel: 'Cancelar receção',
  },
  guidance: {
    searching: 'Coloque todos os quatro cantos do QRCode dentro do quadro',
    'too-far': 'O QR é demasiado pequeno — aproxime-se e preencha a maior parte do quadro',
    'too-close': 'O QRCode ultrapassa o quadro — mova-se para trás',
    focus: 'Foco fora ou reflexo — mantenha a câmara estável',
    aligned: 'O QR está totalmente dentro do quadro — mantenha-se imóvel',
  },
  rates: {
    label: 'Velocidade de receção',
    valid: 'Válido {value} fps',
    speed: 'Velocidade {value} KB/s',
    camera: 'Câmara {value} FPS',
  },
  scanDetail: {
    active: 'Receção ótica offline · sem ligação a servidores',
    'background-paused': '{surface} passou para segundo plano e a leitura parou. É retomada automaticamente ao voltar.',
    resumed: '{surface} voltou ao primeiro plano. A leitura foi retomada.',
  },
  complete: {
    heading: 'Verificação do ficheiro concluída',
    save: 'Guardar ficheiro',
    share: 'Partilhar ficheiro',
    another: 'Receber outro ficheiro',
  },
  errors: {
    size: 'Escolha um ficheiro não vazio e com tamanho máximo de {limit}',
    unreadable: 'O ficheiro não foi lido. Tente outro ficheiro.',
    frames: 'Os quadros do QR não puderam ser gerados. Escolha o ficheiro novamente.',
    camera: 'A câmara não pôde abrir. Permita que esta aplicação utilize a câmara nas configurações do sistema.',
    decoder: 'O decodificador QR de alta velocidade falhou ao carregar. Reabra o receptor.',
    integrity: 'O ficheiro ainda não passou a verificação. Continue a ler para que o quadro correto possa repará-lo.',
  },
} satisfies Texts;
