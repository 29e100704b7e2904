import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Dividir PDF – Extrae páginas y rangos',
    description:
      'Divide un PDF en páginas sueltas o en rangos y guarda las partes en un ZIP. El archivo no sale de tu dispositivo.',
    keywords: ['dividir PDF', 'separar PDF', 'extraer páginas de un PDF', 'cortar PDF'],
  },
  picker: {
    prompt: 'Suelta un PDF aquí o elige un archivo desde tu dispositivo',
    hint: 'hasta 50 MB y 200 páginas',
    buttonLabel: 'elige un archivo PDF',
  },
  summary: '{pageCount} páginas · {size}',
  method: {
    legend: 'método de división',
    pages: 'guardar cada página por separado',
    ranges: 'dividir por rangos de páginas',
  },
  ranges: {
    label: 'rangos de páginas',
    placeholder: 'Ejemplo: 1-3,5,8-10',
    help: 'Cada rango separado por comas se convierte en un PDF, entregado juntos en un archivo ZIP.',
  },
  refusals: {
    type: 'elige un archivo PDF',
    size: 'El PDF debe tener 50 MB o menos.',
    tooManyPages: 'El PDF no puede superar {maxPages} páginas.',
    unreadable: 'No se pudo leer este PDF. Puede estar encriptado, dañado o no compatible.',
  },
  status: {
    reading: 'Leyendo el PDF…',
    pages: 'dividiendo cada página…',
    ranges: 'Extraer los rangos seleccionados…',
    done: 'Created {partCount} PDFs.',
  },
  failures: {
    ranges: 'Introduce las páginas de 1 a {pageCount}, por ejemplo 1-3,5,8-10.',
    other: 'No se pudo dividir este PDF. Elige el archivo nuevamente y vuelve a intentarlo.',
  },
  save: 'Guardar ZIP',
  share: 'Compartir ZIP',
  note: 'Tu PDF se procesa en este navegador y nunca se sube',
} satisfies Texts;
