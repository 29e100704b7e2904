import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Autenticador 2FA – Genera códigos TOTP',
    description:
      'Genera códigos 2FA temporales a partir de una clave Base32 o un URI otpauth. Los códigos se calculan por completo en tu dispositivo.',
    keywords: ['autenticador 2FA', 'generador TOTP', 'código de un solo uso', 'verificación en dos pasos', 'otpauth'],
  },
} satisfies Texts;
