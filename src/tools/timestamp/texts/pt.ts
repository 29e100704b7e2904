import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de marcas temporais – De Unix para data e vice-versa',
    description: 'Converta marcas temporais Unix em datas e datas em marcas temporais, em segundos ou milissegundos.',
    keywords: ['marca temporal Unix', 'conversor de timestamp', 'conversor epoch', 'timestamp para data'],
  },
} satisfies Texts;
