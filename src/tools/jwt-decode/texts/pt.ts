import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Descodificador JWT – Cabeçalho, conteúdo e expiração',
    description:
      'Leia o cabeçalho e o conteúdo de um JSON Web Token e veja se já expirou. O token não sai do seu dispositivo.',
    keywords: ['descodificador JWT', 'JSON Web Token', 'descodificar JWT', 'payload de JWT'],
  },
} satisfies Texts;
