import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Autenticador 2FA – Gerar códigos TOTP',
    description:
      'Gere códigos 2FA temporários a partir de uma chave Base32 ou de um URI otpauth. Os códigos são calculados inteiramente no seu dispositivo.',
    keywords: [
      'autenticador 2FA',
      'gerador TOTP',
      'código de utilização única',
      'autenticação de dois fatores',
      'otpauth',
    ],
  },
} satisfies Texts;
