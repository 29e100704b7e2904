import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Importes en yuanes en caracteres chinos – Numerales formales',
    description:
      'Escribe un importe en yuanes con los numerales chinos formales que se usan en recibos, facturas y contratos.',
    keywords: ['RMB en caracteres formales', 'yuanes en letras', 'CNY', 'numerales financieros', '人民币大写'],
  },
  amount: 'Cantidad en yuan',
  example: 'Ejemplo: 1234.56',
  convert: 'Convertir a números chinos',
  invalid: 'Escribe el importe solo con cifras y un punto: 1234.56.',
  tooLarge: 'La cantidad redondeada puede tener como máximo 16 dígitos antes del punto decimal.',
  privacy: 'Las cantidades se redondean al fen más cercano en este dispositivo.',
} satisfies Texts;
