/*
 * Supplies the Spanish wording for the QR message exchange, using the same nested keys as the
 * English object so either can be handed to code that expects that shape. Only a type is imported,
 * so the import disappears when compiled and loading this module doesn't load the English strings.
 * The compiler compares the whole object with that type, which ties the two files together at
 * build time and not at run time. There is no fallback to English here: whatever string stands
 * under a key is the one a reader of this object gets.
 */
import type {Texts} from './en.ts';

/**
 * `satisfies` checks the literal in both directions: a missing key such as `scanner.close` is an
 * error, and so is a key the English object lacks. It doesn't check what the strings say, so
 * placeholders must be carried over by hand with their names untranslated. In `journey.step`, a
 * label of "Recibir un mensaje secreto" and n of 2 should give "Recibir un mensaje secreto · Paso
 * 2 de 3"; writing `{etiqueta}` would compile but no longer match the name used in English. The
 * total of 3 is fixed text, so a flow with another number of steps needs this string edited too.
 */
export default {
  head: {
    title: 'Vok QR',
    description: 'Envía un mensaje QR sin conexión a un dispositivo concreto. Se abre una sola vez.',
    keywords: ['vok', 'mensaje sin conexión', 'QR de un solo uso', 'QR de recepción'],
  },
  name: 'Vok QR',
  restoring: 'Recuperando el proceso en curso…',
  choose: {
    heading: '¿Cómo quieres enviarlo?',
    headingQrOnly: 'Enviar o recibir un mensaje Vok QR',
    link: {
      title: 'Enviar un enlace',
      hint: 'Requiere internet. El destinatario puede leerlo una vez en el navegador, sin la app.',
    },
    send: {
      title: 'Enviar a un dispositivo concreto',
      hint: 'Sin conexión. Escanea el QR de recepción Vok del destinatario para cifrar tu respuesta.',
    },
    receive: {
      title: 'Recibir en este dispositivo',
      hint: 'Crea un QR de recepción Vok y vuelve aquí para abrir la respuesta.',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'Iniciando el almacenamiento seguro…',
    failed:
      'No se ha podido iniciar el almacenamiento seguro, así que por ahora no se puede recibir. Reinicia la app para volver a intentarlo.',
  },
  journey: {
    receive: 'Recibir un mensaje secreto',
    send: 'Enviar un mensaje secreto',
    step: '{label} · Paso {n} de 3',
    createLink: 'Crear un enlace de un solo uso',
  },
  reset: {
    button: 'Reiniciar',
    warning:
      'Al reiniciar se destruye la clave actual. Cualquier QR de recepción que ya hayas enviado dejará de funcionar.',
    discard: 'Descartarla y reiniciar',
    keep: 'Seguir con este proceso',
    failed: 'No se ha podido eliminar de forma segura la clave de uso único actual. Inténtalo de nuevo.',
  },
  steps: {
    create: 'Crear un código QR de recepción',
    share: 'Da el QR de recepción al remitente',
    open: 'Abrir el mensaje secreto recibido',
    inbox: 'Importar el QR de recepción del destinatario',
    message: 'Escribir el mensaje secreto',
    result: 'Devolver el QR del mensaje',
  },
  create: {
    heading: 'Crea un buzón en este dispositivo',
    hint: 'El QR de recepción dura 24 horas. Su clave privada de un solo uso nunca sale de este dispositivo y se destruye al abrir el mensaje.',
    button: 'Crear QR de recepción',
    busy: 'Creando…',
  },
  share: {
    nextTitle: 'Cuando te llegue el QR del mensaje',
    nextHint: 'Ábrelo aquí, sin crear otro QR de recepción',
    nextButton: 'Importar mensaje',
    image: 'Código QR de recepción de un solo uso',
    hint: 'Envía este QR de recepción a la otra persona. Su mensaje caduca a la vez que el código; las 24 horas no empiezan de nuevo. Vuelve aquí cuando te envíe el QR del mensaje.',
  },
  open: {
    heading: 'Importa el QR del mensaje recibido',
    hint: 'Tras la verificación, la clave se destruye al instante y el mensaje se muestra durante 30 segundos.',
    importLabel: 'Elige una imagen o escanea con la cámara',
    imported: 'QR del mensaje importado',
    importedHint: 'Aún no está abierto. La clave solo se destruye cuando tocas el botón de abajo.',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: 'Leer una vez y destruir la clave',
    busy: 'Abriendo…',
    importOther: 'Importar otro QR de mensaje',
  },
  opened: {
    heading: 'Mensaje abierto. Estará visible durante 30 segundos.',
    timer: 'Oculto en {n}s',
  },
  finished: {
    heading: 'Este mensaje ya no existe',
    hint: 'El mensaje está oculto y su clave de un solo uso se ha destruido, así que no se puede volver a abrir. Crea otro QR de recepción para recibir un nuevo mensaje.',
    button: 'Recibir otro mensaje',
  },
  notices: {
    notInForeground: 'La app no está en el foreground. El mensaje no ha sido abierto.',
    captureActive:
      'Captura de pantalla, transmisión o AirPlay está activo. Deténlo antes de abrir; la clave sigue siendo válida.',
    changedWhileOpening:
      'El estado de la app cambió al abrir. La clave única se ha destruido y el mensaje no se mostrará.',
    background: 'La aplicación ha dejado el estado de primer plano. El mensaje está oculto de forma permanente.',
    captureStarted:
      'Se ha detectado captura de pantalla, duplicación de pantalla o AirPlay. El mensaje está oculto permanentemente.',
    screenshot:
      'iOS detectó una captura de pantalla. El mensaje ahora está oculto, pero la notificación llega después.',
    timeIsUp: 'El tiempo de visualización ha terminado. El mensaje está oculto de forma permanente.',
  },
  inbox: {
    heading: 'Necesitas el QR de recepción del destinatario',
    hint: 'Aquí nunca se reutiliza un QR de recepción creado por ti. Tienes que importar el del destinatario.',
    importLabel: 'Elige la imagen que te envió o escanea directamente su pantalla',
  },
  message: {
    imported: 'QR de recepción del destinatario importado',
    importedHint: 'Solo se ha cargado su dirección de cifrado. Aún no ha leído nada.',
    label: 'Mensaje secreto',
    placeholder: 'Escribe algo que solo deba leerse una vez…',
    counter: '{n} / {max} bytes',
    tooLong: ' · Shorten your message to continue',
    button: 'Crear QR del mensaje',
    busy: 'Cifrando…',
    importOther: 'Importar otro QR de recepción',
  },
  result: {
    image: 'Mensaje Vok QR cifrado',
    hint: 'Devuelve este QR al destinatario. Solo puede abrirlo el dispositivo que creó el QR de recepción.',
  },
  shareQr: 'Compartir código QR',
  import: {
    photo: 'Elegir de las fotos',
    reading: 'Leyendo…',
    photoHint: 'Usa una imagen guardada del código QR',
    scan: 'Escanear código QR',
    scanHint: 'Abre el escáner con la cámara',
  },
  scanner: {
    name: 'Escáner de QR',
    preview: 'Vista previa de la cámara',
    guidance: 'Encuadra el código QR completo',
    close: 'Cerrar escáner',
  },
  details: {
    summary: 'Plataformas y seguridad',
    beforeLink:
      'El sitio web y las apps de iOS y Android funcionan entre sí: el destinatario crea un QR de recepción, el remitente devuelve el QR del mensaje y el destinatario lo abre. ',
    link: 'Abrir Vok QR en el sitio web',
    afterLink:
      '. Para cargar la página hace falta conexión, pero el cifrado y el descifrado se hacen en el dispositivo.',
    screenshots:
      'iOS oculta el contenido cuando el sistema avisa de una captura o grabación de pantalla. Android usa una ventana segura para bloquear las capturas y las pantallas no seguras. El sitio web no puede bloquear las capturas, y ninguna plataforma impide que otro dispositivo fotografíe la pantalla.',
  },
  errors: {
    INVALID_INBOX: 'Este no es un código válido de buzón único',
    INBOX_EXPIRED: 'Este buzón de un solo uso ha caducado',
    INVALID_MESSAGE_LENGTH: 'Introduce un mensaje no mayor a 900 bytes',
    WRONG_INBOX: 'Este mensaje fue enviado a un buzón diferente. Importa el mensaje para tu buzón actual.',
    INVALID_CAPSULE: 'No es un mensaje Vok QR válido',
    CAPSULE_EXPIRED: 'Este mensaje ha caducado',
    KEY_DESTROYED: 'La clave única ya no está disponible, por lo que no se puede abrir el mensaje nuevamente',
    DECRYPTION_FAILED: 'La cápsula ha fallado la verificación y podría haber sido modificada',
    NATIVE_FAILURE: 'El módulo de seguridad del sistema no está disponible temporalmente',
    INVALID_IMAGE: 'No se ha podido guardar la imagen QR. Crea otra y vuelve a intentarlo.',
    QR_NOT_FOUND: 'No se ha encontrado código QR en esa imagen',
    IMAGE_TOO_LARGE: 'Elige una imagen QR de menos de 25 MB y menos de 40 millones de píxeles',
    CAMERA_NOT_AVAILABLE:
      'No se ha podido abrir la cámara. Permite el acceso a la cámara o elige una imagen QR en su lugar.',
  },
  generalError: 'Se ha producido un error. Comprueba el código QR y vuelve a intentarlo.',
} satisfies Texts;
