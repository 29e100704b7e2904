import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Autenticatore 2FA – Genera codici TOTP',
    description:
      'Genera codici 2FA a tempo da una chiave segreta Base32 o da un URI otpauth. I codici vengono calcolati sul tuo dispositivo.',
    keywords: ['autenticatore 2FA', 'generatore TOTP', 'codice monouso', 'autenticazione a due fattori', 'otpauth'],
  },
} satisfies Texts;
