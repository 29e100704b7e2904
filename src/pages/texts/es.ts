import type {Texts} from './en.ts';

export default {
  home: {
    title: ['Herramientas cotidianas.', 'Listas para usar.'],
    intro: 'Cuenta palabras, comprime imágenes, organiza tus PDF y formatea código.',
    offline: 'Lo esencial, sin conexión',
    local: 'Archivos procesados en local',
    tools: 'herramientas',
    messageTitle: 'Envía un mensaje de un solo uso',
    messageText: 'Con un enlace o con un QR sin conexión para un único dispositivo.',
    transferTitle: 'Transferencia óptica de archivos',
    transferText: 'Apunta la cámara de un dispositivo a la pantalla de otro para pasar un archivo.',
  },
  favorites: {
    title: 'Favoritos',
    intro:
      'Tus favoritos se guardan en este dispositivo. Pulsa la estrella de una herramienta para añadirla o quitarla.',
  },
  settings: {
    title: 'Ajustes',
    intro: 'Las funciones principales no necesitan conexión.',
    language: 'Idioma',
    network: 'Red',
    networkText: 'Para crear un enlace de un solo uso necesitas conexión a internet',
    data: 'Datos',
    dataText: 'Los archivos se procesan y los mensajes de un solo uso se cifran en este dispositivo',
    keys: 'Claves de Vok',
    keysText: 'Este dispositivo protege la clave de cada QR de recepción y la elimina al abrir el mensaje',
    help: 'Ayuda e información',
    website: 'Sitio web y herramientas en línea',
    websiteText: 'Se abre en el navegador y necesita conexión a internet',
    privacy: 'Privacidad',
    privacyText: 'Procesamiento local, Vok QR y enlaces de un solo uso',
    about: 'Acerca de Quorvane',
    aboutText: 'Nuestros principios y cómo se actualiza la app',
    version: 'Versión {version} · Edición multilingüe sin conexión',
  },
  notFound: {
    title: 'Página no encontrada',
    text: 'La página que buscas no existe.',
    home: 'Volver al inicio',
  },
  messages: {
    title: 'Mensajes de un solo uso',
    intro:
      'Envía un mensaje QR sin conexión a un dispositivo concreto o crea un enlace que el destinatario pueda abrir en la web.',
    description:
      'Envía un mensaje QR sin conexión a un dispositivo o crea un enlace de un solo uso que se abre en la web.',
  },
} satisfies Texts;
