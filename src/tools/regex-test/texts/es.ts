import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Probador de expresiones regulares – Coincidencias al instante',
    description: 'Prueba una expresión regular con tu texto y mira las coincidencias resaltadas mientras escribes.',
    keywords: ['probador de regex', 'expresión regular', 'coincidencias de regex', 'probar regex'],
  },
  pattern: 'Expresión regular',
  patternPlaceholder: 'p. ej., \\d{3}-\\d{4}',
  flags: 'Indicadores',
  flagNames: {g: 'Global', i: 'Ignorar mayúsculas', m: 'Multilínea', s: 'Dotall'},
  text: 'Texto de prueba',
  textPlaceholder: 'Escribe el texto que quieres probar…',
  matches: 'Coincidencias: {count}',
  noMatch: 'No hay coincidencias',
  details: 'Detalles de las coincidencias',
  match: 'Índice {index}: {text}',
  groups: 'Grupos: [{groups}]',
  timeout: 'La expresión ha tardado más de 250 ms y se ha detenido para que la app siga respondiendo.',
  failed: 'No se ha podido ejecutar la expresión.',
} satisfies Texts;
