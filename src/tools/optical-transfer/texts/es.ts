/*
 * Holds the Spanish wording of the optical transfer tool under the same keys as the English one.
 * Code finds a string by its key alone, so the order within a group has no effect, but a renamed
 * key breaks the screen that reads it. Strings with names in braces are templates that get their
 * values at the moment of display; the others are shown as they stand. Only the type is imported,
 * so this module doesn't load the English texts at run time.
 */
import type {Texts} from './en.ts';

/**
 * Written with satisfies, the object is checked for missing and surplus keys right here, not first
 * where a screen uses it. The names in braces are outside that check. describeSendStatus passes
 * both {surface} and {fps} to whichever sendStatus text applies, so a text may use just one of
 * them, as active does: at 45 frames a second it ends in "45 FPS". Some strings quote others:
 * choice.introduction names roles.receive.title, "Recibir un archivo", and the paused texts name
 * playing.resume, "Reanudar". Change such a label and its quotations together, or the user is sent
 * to a button that doesn't exist.
 */
export default {
  head: {
    title: 'Transferencia óptica de archivos – Envía con códigos QR',
    description:
      'Pasa un archivo de un dispositivo a otro sin red: uno muestra códigos QR en la pantalla y el otro los lee con la cámara.',
    keywords: [
      'transferir archivos sin conexión',
      'QR animado',
      'pasar archivos al móvil',
      'transferencia web de archivos',
      'enviar sin red',
    ],
  },
  roles: {
    send: {
      title: 'Enviar un archivo',
      line: 'Muestra el archivo como una secuencia de códigos QR.',
    },
    receive: {
      title: 'Recibir un archivo',
      line: 'Abre la cámara y sigue escaneando la pantalla del dispositivo emisor.',
    },
  },
  offlineNotice:
    'Para enviar archivos solo hacen falta los códigos QR de la pantalla y la cámara del otro dispositivo. No se usan redes ni servidores.',
  surface: 'The app',
  choice: {
    heading: 'Elige un archivo para enviar',
    introduction:
      'Mejor para pequeños archivos. Abre «Recibir un archivo» en el otro dispositivo y apunta su cámara a los códigos QR de esta pantalla.',
    choose: 'Elegir archivo',
    preparing: 'Preparando marcos QR…',
    preparingStatus: 'Preparing QR frames…',
    limit: 'Soporta un archivo hasta {limit}',
    sample: 'Enviar un archivo de ejemplo',
    back: 'Volver a enviar o recibir',
  },
  playing: {
    heading: 'Sigue escaneando con el dispositivo receptor',
    changeFile: 'Cambiar archivo',
    code: 'Código QR dinámico de transferencia de archivos',
    loop: 'Bucle de reproducción {loop}',
    frames: '{frame} / {length} fotogramas',
    firstFrame: 'Preparando el primer fotograma',
    progress: 'Progreso del bucle actual',
    pause: 'Pausar',
    resume: 'Reanudar',
    end: 'Finalizar transferencia',
    notice:
      'La transferencia usa solo la pantalla y la cámara. Cuando termine la recepción, detén manualmente la reproducción de los códigos QR en el dispositivo emisor.',
  },
  sendStatus: {
    active: 'Transferencia QR sin conexión · {fps} FPS',
    'background-paused':
      '{surface} se trasladó al fondo, así que la transferencia QR se detuvo. Se reanuda automáticamente en primer plano.',
    resumed: '{surface} vuelve a estar en primer plano. La transferencia QR se ha reanudado automáticamente.',
  },
  paused: {
    title: 'Transferencia pausada',
    detail: 'Selecciona "Reanudar" a continuación para seguir con la transferencia de QR',
    status: 'La transferencia está pausada y no se están enviando marcos. Selecciona "Reanudar" para continuar.',
  },
  stopped: {
    title: 'Transferencia detenida inesperadamente',
    detail: 'Revisa el error a continuación, luego elige el archivo de nuevo',
    status: 'La transferencia se ha detenido inesperadamente. Sigue las indicaciones de error a continuación.',
  },
  scanning: {
    heading: 'Mantén la cámara apuntada al pantalla de envío',
    introduction:
      'Mantén la app en primer plano en ambos dispositivos y no los bloquees. Los cuadros duplicados no afectan el progreso.',
    waiting: 'Esperando información del archivo',
    startAnywhere: 'Puedes comenzar en cualquier punto del bucle',
    receiving: 'Recepción',
    blocks: '{received} / {total} bloques de datos · {percent}%',
    progress: 'Progreso de recepción del archivo',
    notSeen: 'No detectado — coloque los cuatro vértices dentro, espere el enfoque y evite el reflejo',
    remainingUnknown: 'El número exacto de bloques restantes aparece una vez que el archivo se haya reconocido',
    remaining: '{count} bloques de datos restantes · mantén el QR completo dentro del marco',
    verifying: 'Todos los bloques de datos descodificados · verificación de integridad',
    camera: 'Vista de cámara para escaneo de QR de archivo',
    cancel: 'Cancelar recepción',
  },
  guidance: {
    searching: 'Asegúrate de que los cuatro vértices del código QR estén dentro del marco',
    'too-far': 'El código QR es demasiado pequeño — acércate y ocupa la mayor parte del marco',
    'too-close': 'El código QR sale del marco — mueve el dispositivo hacia atrás',
    focus: 'Fuera de enfoque o reflejo — mantén la cámara estable',
    aligned: 'El código QR está completamente dentro del marco — mantente inmóvil',
  },
  rates: {
    label: 'Velocidad de recepción',
    valid: 'Válido {value} fps',
    speed: 'Velocidad {value} KB/s',
    camera: 'Cámara {value} FPS',
  },
  scanDetail: {
    active: 'Recepción óptica offline · sin conexión a servidor',
    'background-paused':
      '{surface} se trasladó al fondo, así que el escaneo se detuvo. Se reanuda automáticamente en el primer plano.',
    resumed: '{surface} vuelve a estar en primer plano. El escaneo se ha reanudado automáticamente.',
  },
  complete: {
    heading: 'Verificación del archivo completada',
    save: 'Guardar archivo',
    share: 'Compartir archivo',
    another: 'Recibir otro archivo',
  },
  errors: {
    size: 'Elige un archivo no vacío y no mayor a {limit}',
    unreadable: 'No se pudo leer el archivo. Intenta con otro.',
    frames: 'No se pudieron generar los marcos de QR. Elige el archivo de nuevo.',
    camera:
      'El cámara no se ha podido abrir. Permita a esta aplicación usar la cámara en las configuraciones del sistema.',
    decoder: 'El decodificador QR de alta velocidad no se ha cargado. Reabre el receptor.',
    integrity:
      'El archivo aún no ha pasado la verificación. Mantenga el escaneado para que el marco correcto pueda repararlo.',
  },
} satisfies Texts;
