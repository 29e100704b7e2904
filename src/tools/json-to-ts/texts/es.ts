import type {Texts} from './en.ts';

export default {
  head: {
    title: 'De JSON a TypeScript – Genera interfaces',
    description: 'Genera interfaces de TypeScript a partir de un objeto JSON. Los datos no salen de tu dispositivo.',
    keywords: ['JSON a TypeScript', 'interfaz de TypeScript', 'tipos de JSON', 'generar interfaces'],
  },
  rootName: 'Nombre de la interfaz raíz',
  input: 'Entrada JSON',
  convert: 'Convertir a TypeScript',
  output: 'Salida TypeScript',
  outputHint: 'Las interfaces de TypeScript aparecerán aquí…',
  blank: 'Escribe primero el JSON',
  invalid: 'JSON no válido: {reason}',
} satisfies Texts;
