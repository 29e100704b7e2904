import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Generador de contraseñas – Aleatorias y seguras',
    description:
      'Genera en tu dispositivo contraseñas aleatorias y seguras, con la longitud y los caracteres que elijas.',
    keywords: ['generador de contraseñas', 'contraseña aleatoria', 'contraseña fuerte', 'contraseña segura'],
  },
  heading: 'Contraseñas generadas',
  generating: 'Generando contraseñas…',
  length: 'Longitud de la contraseña: {length}',
  symbolSet: 'Conjunto de símbolos',
  symbolSets: {
    common: 'Símbolos comunes (recomendado)',
    extended: 'Símbolos ampliados',
  },
  available: 'Disponibles: ',
  generate: 'Generar 5 contraseñas nuevas',
  note: 'Generadas en tu navegador con {call} — las contraseñas nunca salen de tu dispositivo',
} satisfies Texts;
