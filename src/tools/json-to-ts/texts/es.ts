import type {Texts} from './en.ts';

export default {
  head: {
    title: 'De JSON a TypeScript – Genera interfaces',
    description: 'Genera interfaces de TypeScript a partir de un objeto JSON. Los datos no salen de tu dispositivo.',
    keywords: ['JSON a TypeScript', 'interfaz de TypeScript', 'tipos de JSON', 'generar interfaces'],
  },
} satisfies Texts;
