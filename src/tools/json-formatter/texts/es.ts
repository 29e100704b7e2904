import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Formateador de JSON – Formatea, minifica y valida',
    description: 'Formatea, minifica y valida JSON, o conviértelo a CSV o YAML. Todo se hace en tu dispositivo.',
    keywords: ['formateador de JSON', 'embellecer JSON', 'validar JSON', 'JSON a CSV', 'JSON a YAML'],
  },
  modeCaption: 'Formato de salida',
  modes: {
    pretty: {
      label: 'Dar formato',
      description: 'Con sangría',
      run: 'Dar formato al JSON',
    },
    minify: {
      label: 'Minificar',
      description: 'Eliminar espacios en blanco',
      run: 'Minificar JSON',
    },
    csv: {
      label: 'A CSV',
      description: 'De matriz a tabla',
      run: 'Convertir a CSV',
    },
    yaml: {
      label: 'A YAML',
      description: 'Formato YAML',
      run: 'Convertir a YAML',
    },
  },
  inputLabel: 'Entrada JSON',
  loadSample: 'Cargar ejemplo',
  blankInput: 'Introduce contenido de JSON',
  syntaxErrorPrefix: 'Error de sintaxis en JSON: ',
  heading: 'Salida',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'No se puede crear una fila CSV a partir de null. Quita los elementos null de la matriz.',
  },
} satisfies Texts;
