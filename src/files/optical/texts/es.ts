import type {Texts} from './en.ts';

export default {
  send: 'Enviar al ordenador',
  close: 'Volver al resultado',
  instruction:
    'En el ordenador, abre {address}. Selecciona «Abrir cámara» y escanea el código de abajo hasta que el ordenador confirme que se ha verificado el archivo.',
  preparing: 'Preparando el código QR…',
  failed: 'No se ha podido generar el código. Comprueba el nombre del archivo o vuelve a generarlo.',
  limit:
    'La transferencia óptica admite archivos no vacíos de hasta 10 MB. Primero comprime el archivo o reduce su tamaño.',
  qr: 'Código QR animado de transferencia de archivos',
  pause: 'Pausar la reproducción',
  resume: 'Reanudar la reproducción',
} satisfies Texts;
