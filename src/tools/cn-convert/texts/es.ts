import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chino simplificado y tradicional',
    description: 'Convierte los caracteres chinos más comunes entre la forma simplificada y la tradicional.',
    keywords: ['conversor de chino', 'chino simplificado', 'chino tradicional', '繁简转换'],
  },
} satisfies Texts;
