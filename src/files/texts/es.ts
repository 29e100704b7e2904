/*
 * Holds the Spanish wording for the same keys as the English texts, grouped by the place where
 * they are shown. It has no logic and no state, and its one import is a type that leaves nothing
 * behind at run time.
 */
import type {Texts} from './en.ts';

/**
 * Checked by `satisfies` rather than by an annotation, so the object keeps its own inferred type
 * while a key too many or too few is still refused. Words in braces, as in `page`, are ordinary
 * characters to the compiler: a changed placeholder would go unnoticed.
 */
export default {
  saveImage: 'Guardar imagen',
  shareImage: 'Compartir imagen',
  savePdf: 'Guardar PDF',
  sharePdf: 'Compartir PDF',
  panel: {
    saving: 'Guardando…',
    sharing: 'Compartiendo…',
    saveFailed: 'No se ha podido guardar el archivo. Inténtalo de nuevo.',
    shareFailed: 'No se ha podido compartir el archivo. Inténtalo de nuevo.',
    shareReady: 'El archivo está listo. Pulsa nuevamente en Compartir.',
    unsupported: 'Tu dispositivo no puede compartir este formato. Puedes guardar el archivo.',
  },
  rename: {
    name: 'Nombre de archivo',
    invalid: 'Utiliza un nombre de archivo más corto sin símbolos de ruta ni caracteres de control.',
  },
  preview: {
    image: 'Previsualización imagen',
    pdf: 'Previsualización PDF',
    close: 'Cerrar',
    previous: 'Anterior',
    next: 'Siguiente',
    page: 'Page {page} of {count}',
    unavailable: 'La vista previa no está disponible. Aún puedes guardar o compartir el archivo.',
  },
  sharedImages: {
    reading: 'Leyendo imágenes compartidas…',
    readFailed:
      'No se han podido leer las imágenes compartidas. Elige hasta 20 imágenes, cada una de hasta 25 MiB y 40 megapíxeles, con un máximo total de 100 MiB.',
    otherUses: 'Otras aplicaciones para los originales compartidos',
    links: {
      'id-card-a4': 'Coloca ambos lados en una página A4',
      'image-privacy': 'Ocultar, colocar marca de agua o unir',
      'image-compress': 'Comprimir la original compartida',
      'image-to-pdf': 'Crear un PDF a partir de las originales compartidas',
    },
  },
} satisfies Texts;
