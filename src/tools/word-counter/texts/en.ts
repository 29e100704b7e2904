const texts = {
  head: {
    title: 'Word Counter – Words, Characters, and Reading Time',
    description: 'Count the words, characters, sentences, and paragraphs in a text and see how long it takes to read.',
    keywords: ['word counter', 'character count', 'reading time', 'sentence counter'],
  },
};

export type Texts = typeof texts;
export default texts;
