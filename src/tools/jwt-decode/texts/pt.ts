import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Descodificador JWT – Cabeçalho, payload e expiração',
    description:
      'Leia o cabeçalho e o payload de um JSON Web Token e veja se já expirou. O token não sai do seu dispositivo.',
    keywords: ['descodificador JWT', 'JSON Web Token', 'descodificar JWT', 'payload de JWT'],
  },
  token: 'Token JWT',
  decode: 'Descodificar JWT',
  empty: 'Cole um JWT',
  invalid: 'Formato de JWT inválido',
  expired: 'Expirado',
  unexpired: 'Não expirado',
  unverified: 'A assinatura não foi verificada.',
  header: 'Cabeçalho',
  payload: 'Payload',
  signature: 'Assinatura',
  privacy: 'A descodificação é feita no seu dispositivo. A ferramenta não verifica a assinatura.',
} satisfies Texts;
