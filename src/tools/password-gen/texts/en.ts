const texts = {
  head: {
    title: 'Password Generator – Strong Random Passwords',
    description:
      'Generate strong random passwords with the length and characters you choose. They are created on your device and sent nowhere.',
    keywords: ['password generator', 'random password', 'strong password', 'secure password'],
  },
};

export type Texts = typeof texts;
export default texts;
