const texts = {
  head: {
    title: 'JWT Decoder – Header, Payload, and Expiration',
    description:
      'Read the header and payload of a JSON Web Token and see whether it has expired. The token stays on your device.',
    keywords: ['JWT decoder', 'JSON Web Token', 'decode JWT', 'JWT payload'],
  },
  token: 'JWT token',
  decode: 'Decode JWT',
  empty: 'Paste a JWT',
  invalid: 'Invalid JWT format',
  expired: 'Expired',
  unexpired: 'Not expired',
  unverified: 'The signature has not been verified.',
  header: 'Header',
  payload: 'Payload',
  signature: 'Signature',
  privacy: 'Decoding happens on your device. This tool does not verify the signature.',
};

export type Texts = typeof texts;
export default texts;
