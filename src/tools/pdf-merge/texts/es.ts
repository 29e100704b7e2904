import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unir PDF – Combina varios PDF en uno',
    description: 'Ordena archivos PDF y únelos en un solo documento. Los archivos no salen de tu dispositivo.',
    keywords: ['unir PDF', 'combinar PDF', 'juntar PDF', 'fusionar archivos PDF'],
  },
} satisfies Texts;
