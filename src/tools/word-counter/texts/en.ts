const texts = {
  head: {
    title: 'Word Counter – Words, Characters, and Reading Time',
    description: 'Count the words, characters, sentences, and paragraphs in a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
  inputLabel: 'Paste or type text',
  placeholder: 'Type or paste your text here — the counts update as you go…',
  figures: {
    chars: 'Characters',
    charsNoSpace: 'Without spaces',
    words: 'Words',
    sentences: 'Sentences',
    paragraphs: 'Paragraphs',
    lines: 'Lines',
    readingTime: 'Reading time',
  },
};

export type Texts = typeof texts;
export default texts;
