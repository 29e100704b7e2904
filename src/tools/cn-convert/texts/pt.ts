import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinês simplificado e tradicional',
    description: 'Converta os carateres chineses mais comuns entre a forma simplificada e a tradicional.',
    keywords: ['conversor de chinês', 'chinês simplificado', 'chinês tradicional', '繁简转换'],
  },
} satisfies Texts;
