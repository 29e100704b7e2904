import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversor de XML e JSON – Nos dois sentidos',
    description: 'Converta XML em JSON e JSON em XML, incluindo os atributos. Os dados não saem do seu dispositivo.',
    keywords: ['XML para JSON', 'JSON para XML', 'conversor de XML', 'atributos XML'],
  },
  input: 'Entrada {format}',
  convert: 'Converter',
  output: 'Saída {format}',
  failed: 'A conversão falhou: {reason}',
  checkInput: 'Verifique os dados introduzidos',
} satisfies Texts;
