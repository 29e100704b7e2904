const texts = {
  head: {
    title: '2FA Authenticator – Generate TOTP Codes',
    description:
      'Generate time-based 2FA codes from a Base32 secret or an otpauth URI. Codes are calculated entirely on your device.',
    keywords: ['2FA authenticator', 'TOTP generator', 'one-time code', 'two-factor authentication', 'otpauth'],
  },
  secret: {
    label: 'Paste your 2FA key here',
    placeholder: 'Paste a key or otpauth URI',
    clear: 'Clear key',
    show: 'Show key',
    hide: 'Hide key',
    help: 'Paste a Base32 secret or a full otpauth URI. Spaces, hyphens, and trailing “=” are fine.',
    uriHelp: 'Account, algorithm, digits, and interval are read from the URI.',
  },
  paste: {
    label: 'Paste from clipboard',
    failed: 'Couldn’t read the clipboard. Press and hold the field to paste.',
    empty: 'There is no text on the clipboard',
  },
  privacy:
    'Paste a secret key to get a code right away. The key stays in this page’s memory and is never sent or stored. Reloading or leaving the page erases it.',
  settings: {
    heading: 'Manual settings',
    algorithm: 'Algorithm',
    digits: 'Code length',
    digitsChoice: '{digits} digits',
    period: 'Refresh interval',
    periodChoice: '{seconds} seconds',
  },
  code: {
    heading: 'One-time code',
    awaited: 'Enter a secret key to see its code right away',
    copy: 'Copy one-time code',
    copied: 'Copied',
    refresh: 'Refreshes in {seconds}s',
    digits: '{digits} digits',
  },
  errors: {
    SECRET_TOO_SHORT: 'The secret key is too short. Check that you copied all of it.',
    INVALID_BASE32: 'The secret key isn’t valid Base32. It can only contain A–Z and 2–7.',
    INVALID_URI: 'The otpauth URI is invalid',
    TOTP_ONLY: 'This tool supports only time-based TOTP, not HOTP',
    UNSUPPORTED_ALGORITHM: 'The URI uses an unsupported algorithm',
    UNSUPPORTED_DIGITS: 'The URI must ask for a 6- or 8-digit code',
    INVALID_PERIOD: 'The URI’s interval must be between 15 and 120 seconds',
    WEB_CRYPTO_UNAVAILABLE: 'This browser can’t calculate codes securely',
  },
  unreadable: 'Couldn’t read the secret key. Check what you entered.',
};

export type Texts = typeof texts;
export default texts;
