const texts = {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Convert text to Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
  },
};

export type Texts = typeof texts;
export default texts;
