import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Authentificateur 2FA – Générer des codes TOTP',
    description:
      'Générez des codes 2FA temporaires à partir d’une clé secrète Base32 ou d’un URI otpauth. Les codes sont calculés sur votre appareil.',
    keywords: ['authentificateur 2FA', 'générateur TOTP', 'code à usage unique', 'double authentification', 'otpauth'],
  },
} satisfies Texts;
