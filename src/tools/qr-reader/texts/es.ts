import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Lector de códigos QR – Lee el QR de una imagen',
    description:
      'Lee el texto o el enlace de un código QR en una foto o una captura de pantalla. La imagen no sale de tu dispositivo.',
    keywords: ['lector de códigos QR', 'decodificador QR', 'escanear código QR', 'leer QR de una imagen'],
  },
  picker: {
    prompt: 'Suelta una imagen de código QR aquí o elige un archivo desde tu dispositivo',
    hint: 'JPG, PNG o WebP hasta 25 MB',
    buttonLabel: 'Elegir imagen de código QR',
  },
  errors: {
    notAnImage: 'Elige una imagen JPG, PNG o WebP que contenga un código QR.',
    fileTooLarge: 'La imagen debe tener un tamaño de 25 MB o menos.',
    tooManyPixels: 'Cada imagen debe tener como máximo 40 millones de píxeles.',
    noCode: 'No se ha encontrado código QR. Prueba con una imagen clara, completa y con contraste más fuerte.',
    unreadable: 'La imagen no se ha podido leer. Elige una imagen sin daños y vuelve a intentarlo.',
  },
  reading: 'Decodificación del código QR…',
  decoded: 'Código QR decodificado.',
  preview: 'Imagen de código QR para decodificar',
  resultLabel: 'Contenido decodificado',
  copy: 'Copiar contenido',
  copied: 'Contenido decodificado copiado.',
  copyFailed:
    'El navegador no puede copiar automáticamente. Seleccione el texto decodificado a continuación y copiarlo manualmente.',
  openLink: 'Abrir enlace decodificado',
  privacy: 'La imagen y el contenido decodificado permanecen en este navegador y nunca se suben.',
} satisfies Texts;
