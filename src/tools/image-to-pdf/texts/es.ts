import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Imagen a PDF – Convierte JPG, PNG y WebP',
    description: 'Ordena imágenes JPG, PNG o WebP y guárdalas en un solo PDF. Las imágenes no salen de tu dispositivo.',
    keywords: ['imagen a PDF', 'JPG a PDF', 'PNG a PDF', 'fotos a PDF'],
  },
  picker: {
    prompt: 'Suelte las imágenes aquí o elija archivos desde su dispositivo',
    hint: 'JPG, PNG, WebP y HEIC en dispositivos compatibles. Hasta 20 imágenes, con un máximo total de 100 MB y 80 millones de píxeles.',
    buttonLabel: 'Elegir imágenes',
  },
  refusals: {
    type: 'Elige una imagen JPG, PNG, WebP o HEIC que sea compatible con tu dispositivo.',
    size: 'Cada imagen debe tener un tamaño de 25 MB o menos.',
    count: 'Puedes añadir hasta {limit} imágenes.',
    totalSize: 'El tamaño total de las imágenes no debe exceder los 100 MB.',
  },
  list: {
    heading: 'Orden de páginas',
    summary: '{count} imágenes · {size}',
  },
  pageSize: {
    label: 'Tamaño de página',
    a4: 'A4 (orientación automática)',
    original: 'Ajustar a cada imagen',
  },
  margin: {
    label: 'Márgenes de página',
    none: 'Ninguno',
    small: 'Pequeño',
    large: 'Grande',
  },
  create: 'Crear PDF',
  creating: 'Creación de PDF…',
  status: {
    converting: 'Convertir imágenes…',
    processing: 'Processing image {index} of {count}…',
    done: 'Created a {count}-page PDF.',
  },
  failures: {
    imageTooLarge: 'Cada imagen debe tener como máximo 40 millones de píxeles.',
    totalPixels: 'El total de las imágenes no debe superar los 80 millones de píxeles.',
    unreadable: '“{name}” no se puede leer. Retira y prueba de nuevo; las otras imágenes y su orden se conservan.',
    other: 'No se pudo crear el PDF. Compruebe el almacenamiento disponible y inténtelo de nuevo.',
  },
  note: 'Las imágenes se procesan en este navegador y nunca se suben',
} satisfies Texts;
