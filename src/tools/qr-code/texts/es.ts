import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de códigos QR – Guárdalos como PNG',
    description:
      'Convierte un texto o una dirección web en un código QR y guárdalo como imagen PNG. El código se crea en tu dispositivo.',
    keywords: ['generador de códigos QR', 'crear código QR', 'código QR en PNG', 'URL a código QR'],
  },
  workspace: 'Modo código QR',
  tabList: 'Elige un modo de código QR',
  plain: {
    tab: 'QR estándar',
    hint: 'Un código QR estándar, sin encriptación. Cualquiera que lo tenga puede leer su contenido.',
    loading: 'Cargando códigos QR estándar…',
  },
  vok: {
    tab: 'Cifrado con Vok',
    hint: 'Los mensajes Vok QR están cifrados de punta a punta. Solo el dispositivo que creó el QR de recepción puede abrir un mensaje QR, una sola vez. Cambiar el modo oculta contenido sensible y detiene la cámara.',
    loading: 'Cargando el cifrado de Vok…',
  },
  form: {
    label: 'Texto o URL',
    size: 'Tamaño',
    hint: 'El código QR se actualiza automáticamente mientras escribes o cambias su tamaño.',
    failure: 'No se puede generar el código QR. Comprueba el input y vuelve a intentarlo.',
    image: 'Código QR',
    save: 'Guardar código QR',
    share: 'Comparta el código QR',
    copy: 'Copiar texto',
  },
} satisfies Texts;
