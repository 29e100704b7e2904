const texts = {
  head: {
    title: 'Password Generator – Strong Random Passwords',
    description: 'Generate strong random passwords with the length and characters you choose, right on your device.',
    keywords: ['password generator', 'random password', 'strong password', 'secure password'],
  },
  heading: 'Generated passwords',
  generating: 'Generating passwords…',
  length: 'Password length: {length}',
  symbolSet: 'Symbol set',
  symbolSets: {
    common: 'Common symbols (recommended)',
    extended: 'Extended symbols',
  },
  available: 'Available: ',
  generate: 'Generate 5 new passwords',
  note: 'Generated in your browser with {call} — passwords never leave your device',
};

export type Texts = typeof texts;
export default texts;
