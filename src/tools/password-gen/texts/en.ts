const texts = {
  head: {
    title: 'Password Generator – Strong Random Passwords',
    description: 'Generate strong random passwords with the length and characters you choose, right on your device.',
    keywords: ['password generator', 'random password', 'strong password', 'secure password'],
  },
};

export type Texts = typeof texts;
export default texts;
