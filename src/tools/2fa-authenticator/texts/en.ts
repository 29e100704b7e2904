const texts = {
  head: {
    title: '2FA Authenticator – Generate TOTP Codes',
    description:
      'Generate time-based 2FA codes from a Base32 secret or an otpauth URI. Codes are calculated entirely on your device.',
    keywords: ['2FA authenticator', 'TOTP generator', 'one-time code', 'two-factor authentication', 'otpauth'],
  },
};

export type Texts = typeof texts;
export default texts;
