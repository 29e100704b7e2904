import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Términos de parentesco en chino – Cómo llamar a cada familiar',
    description: 'Indica un parentesco paso a paso y descubre cómo se llama a ese familiar en chino.',
    keywords: ['calculadora de parentesco', 'parientes en chino', 'tratamientos familiares', '亲戚称呼'],
  },
} satisfies Texts;
