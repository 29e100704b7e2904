import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Chinesische Verwandtschaftsbezeichnungen finden',
    description:
      'Geben Sie Schritt für Schritt an, wie Sie mit jemandem verwandt sind, und finden Sie die chinesische Bezeichnung dafür.',
    keywords: ['Verwandtschaftsrechner', 'chinesische Verwandte', 'Anrede in der Familie', '亲戚称呼'],
  },
} satisfies Texts;
