import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinês simplificado e tradicional',
    description: 'Converta os carateres chineses mais comuns entre a forma simplificada e a tradicional.',
    keywords: ['conversor de chinês', 'chinês simplificado', 'chinês tradicional', '繁简转换'],
  },
  s2t: 'simplificado → tradicional',
  t2s: 'Tradicional → Simplificada',
  simplified: 'Introduza carateres simplificados',
  traditional: 'Introduza carateres tradicionais',
  help: 'O resultado actualiza à medida que escreves ou muda a direcção.',
  result: 'texto convertido',
  privacy: 'O teu texto permanece neste dispositivo.',
} satisfies Texts;
