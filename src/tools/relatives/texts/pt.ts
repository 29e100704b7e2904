import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Termos de parentesco em chinês – O que chamar a cada familiar',
    description: 'Indique um parentesco passo a passo e descubra o nome que se dá a esse familiar em chinês.',
    keywords: ['calculadora de parentesco', 'parentes em chinês', 'formas de tratamento na família', '亲戚称呼'],
  },
} satisfies Texts;
