/*
 * Holds the Spanish wording of the shared words, addressing the reader informally, as in “Escribe”
 * and “tu navegador”. The English file gives the shape through a type import, which is gone at run
 * time.
 */
import type {Texts} from './en.ts';

/**
 * Rename or add a key in the English file first, then here: the check against `Texts` refuses a
 * key on either side that the other lacks.
 */
export default {
  copy: 'Copiar',
  copied: 'Copiado ✓',
  clear: 'Borrar',
  swap: 'Intercambiar',
  encode: {
    label: 'Codificar',
    inputLabel: 'Texto de entrada',
    placeholder: 'Escribe el texto que quieres codificar…',
    heading: 'Resultado codificado',
    failure: 'No se ha podido codificar',
  },
  decode: {
    label: 'Decodificar',
    heading: 'Resultado decodificado',
  },
  result: 'Resultado',
  resultReady: 'Resultado listo',
  escape: 'Escapar',
  unescape: 'Desescapar',
  escapedInput: 'Texto escapado',
  liveHint: 'El resultado se actualiza mientras escribes.',
  blankInput: 'Escribe algo primero',
  library: {
    loading: 'Cargando…',
    failed: 'No se ha cargado una parte de esta herramienta. Vuelve a intentarlo o recarga la página.',
    retry: 'Volver a intentar',
    reload: 'Recargar la página',
  },
  processedLocally: 'Procesado completamente en tu navegador — no se envía ningún dato a un servidor',
  staysOnDevice: 'Procesado completamente en tu navegador — los archivos nunca abandonan tu dispositivo',
} satisfies Texts;
