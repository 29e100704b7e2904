const texts = {
  head: {
    title: 'Morse Code – Translate and Listen',
    description: 'Convert text to Morse code and back, and play it as sound.',
    keywords: ['Morse code', 'Morse translator', 'text to Morse', 'Morse audio'],
  },
  encode: {
    label: 'Text → Morse',
    heading: 'Morse code',
  },
  decode: {
    label: 'Morse → Text',
    inputLabel: 'Input Morse code',
    placeholder: 'Enter Morse code, e.g. .... . .-.. .-.. --- / .-- --- .-. .-.. -..',
    heading: 'Decoded text',
    failure: 'Decoding failed: the input is not valid Morse code',
  },
  play: 'Play',
  stop: 'Stop',
};

export type Texts = typeof texts;
export default texts;
