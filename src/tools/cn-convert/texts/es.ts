import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chino simplificado y tradicional',
    description: 'Convierte los caracteres chinos más comunes entre la forma simplificada y la tradicional.',
    keywords: ['conversor de chino', 'chino simplificado', 'chino tradicional', '繁简转换'],
  },
  s2t: 'Simplificada → Tradicional',
  t2s: 'Tradicional → Simplificado',
  simplified: 'Introduzca chino simplificado',
  traditional: 'Introduzca caracteres chinos tradicionales',
  help: 'El resultado se actualiza mientras escribes o cambias de dirección.',
  result: 'texto convertido',
  privacy: 'Tu texto permanece en este dispositivo.',
} satisfies Texts;
