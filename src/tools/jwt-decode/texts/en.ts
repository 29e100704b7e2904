const texts = {
  head: {
    title: 'JWT Decoder – Header, Payload, and Expiration',
    description:
      'Read the header and payload of a JSON Web Token and see whether it has expired. The token stays on your device.',
    keywords: ['JWT decoder', 'JSON Web Token', 'decode JWT', 'JWT payload'],
  },
};

export type Texts = typeof texts;
export default texts;
