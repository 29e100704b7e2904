import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Importes en yuanes en caracteres chinos – Numerales formales',
    description:
      'Escribe un importe en yuanes con los numerales chinos formales que se usan en recibos, facturas y contratos.',
    keywords: ['RMB en caracteres formales', 'yuanes en letras', 'CNY', 'numerales financieros', '人民币大写'],
  },
} satisfies Texts;
