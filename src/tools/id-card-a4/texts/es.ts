/*
 * Spanish wording of the A4 ID card tool, in the informal address, held against the English keys
 * by a type that leaves no trace at run time.
 */
import type {Texts} from './en.ts';

/**
 * Only the values are for translating. `useIdCardEditor` reports a failure by key, such as
 * `needTwo`, `readError` or `pdfError`, so a renamed key must change there too. `measure` writes
 * its decimals with a comma where English has a point, and the millimetres must stay the same in
 * both.
 */
export default {
  head: {
    title: 'Documento de identidad en A4',
    description:
      'Alinea las dos caras de un documento, indica su uso en una marca de agua e imprímelo a tamaño real en un A4.',
    keywords: ['DNI o carné', 'identidad', 'A4', 'anverso y reverso', 'fotocopia', 'PDF', 'marca de agua'],
  },
  sides: ['Anverso', 'Reverso'],
  photos: 'Fotos del documento',
  pick: 'Elegir foto',
  change: 'Cambiar',
  shoot: 'Cámara',
  swap: 'Intercambiar',
  adjust: 'Alinear esquinas',
  guide:
    'Arrastra cada punto hasta una esquina del documento, o toca el punto y luego la esquina. Usa las teclas de flecha para afinar.',
  corners: ['Arriba a la izquierda', 'Arriba a la derecha', 'Abajo a la derecha', 'Abajo a la izquierda'],
  rotate: 'Girar a la derecha',
  preview: 'Vista previa de impresión en A4',
  watermark: 'Marca de agua con el uso (opcional)',
  placeholder: 'p. ej., Solo para la matrícula',
  print: 'Imprime en A4 a tamaño real (100 %).',
  measure: 'Cada cara mide 85,60 × 53,98 mm',
  make: 'Crear PDF de una página',
  busy: 'Procesando…',
  adjustSide: 'Ajustar',
  capture: 'Hacer foto',
  cancel: 'Cerrar cámara',
  cameraError: 'No se ha podido abrir la cámara. Revisa los permisos de la cámara o elige una foto que ya tengas.',
  readError: 'Elige una imagen JPG, PNG, WebP o HEIC compatible, de hasta 25 MiB y 40 megapíxeles por foto.',
  pdfError: 'No se ha podido crear el PDF. Comprueba la memoria disponible y vuelve a intentarlo.',
  needTwo: 'Elige una foto para cada cara.',
  available: 'Tu PDF de una página está listo.',
  readingShared: 'Leyendo fotos compartidas…',
  sharedError: 'No se han podido leer las fotos compartidas. Vuelve a elegirlas.',
} satisfies Texts;
