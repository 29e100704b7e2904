import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Gerador de hashes – SHA-1, SHA-256 e SHA-512',
    description: 'Calcule no seu dispositivo os hashes SHA-1, SHA-256, SHA-384 e SHA-512 de um texto.',
    keywords: ['gerador de hashes', 'SHA-256', 'SHA-512', 'SHA-1', 'soma de verificação'],
  },
  placeholder: 'Introduza o texto para calcular o hash…',
  hint: 'Os quatro hashes são atualizados assim que parar de escrever.',
  note: 'Processado inteiramente no seu navegador — nenhum dado sai do dispositivo',
} satisfies Texts;
