import type {Texts} from './en.ts';

export default {
  head: {
    title: '2FA-Authentifizierer – TOTP-Codes online generieren',
    description:
      'Generieren Sie zeitbasierte 2FA-Codes aus einem Base32-Geheim- oder Otpauth-URI. Privat, kostenlos und vollständig in Ihrem Browser berechnet.',
    keywords: [
      '2FA-Authentifizierer',
      'TOTP-Generator',
      'Online-Authentifizierer',
      'Einmalcode',
      'Zwei-Faktor-Authentifizierung',
    ],
  },
} satisfies Texts;
