import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unir PDF – Combina varios PDF en uno',
    description: 'Ordena archivos PDF y únelos en un solo documento. Los archivos no salen de tu dispositivo.',
    keywords: ['unir PDF', 'combinar PDF', 'juntar PDF', 'fusionar archivos PDF'],
  },
  picker: {
    prompt: 'Suelte los PDFs aquí o elija los archivos desde su dispositivo',
    hint: 'Hasta 20 archivos, 100 MB en total y 200 páginas tras fusionar',
    buttonLabel: 'Elegir archivos PDF',
  },
  refusals: {
    type: 'Sólo se pueden añadir archivos PDF. Elimina otros tipos de archivo y vuelve a intentarlo.',
    size: 'Cada PDF debe tener 50 MB o menos.',
    count: 'Puede fusionar hasta {max} PDFs a la vez.',
    totalSize: 'El tamaño total del archivo combinado no debe superar los 100 MB.',
  },
  list: {
    heading: 'Orden de unión',
    summary: '{count} archivos · {size}',
  },
  failures: {
    tooFewFiles: 'Añade al menos dos archivos PDF.',
    tooManyPages: 'El número total de páginas del PDF fusionado no puede superar {max}.',
    unreadable:
      '“{name}” no se puede leer. Retire ese archivo e intente de nuevo; los otros archivos y su orden se conservan.',
    other: 'No se pudo crear el archivo fusionado. Comprueba el espacio disponible y vuelve a intentarlo.',
  },
  status: {
    reading: 'Leyendo PDFs…',
    writing: 'Creación del archivo unido…',
    done: 'Merged {files} files and {pages} pages.',
  },
  note: 'Los archivos se procesan en este navegador y nunca se suben',
} satisfies Texts;
