import type {Texts} from './en.ts';

export default {
  send: 'Enviar para o computador',
  close: 'Voltar ao resultado',
  instruction:
    'No computador, abra {address}. Selecione «Abrir a câmara» e leia o código abaixo até o computador confirmar que o ficheiro foi verificado.',
  preparing: 'A preparar o código QR…',
  failed: 'Não foi possível gerar o código. Verifique o nome do ficheiro ou volte a gerá-lo.',
  limit: 'A transferência ótica suporta ficheiros não vazios até 10 MB. Comprima ou reduza primeiro o ficheiro.',
  qr: 'Código QR animado de transferência de ficheiros',
  pause: 'Pausar a reprodução',
  resume: 'Retomar a reprodução',
} satisfies Texts;
