const texts = {
  head: {
    title: 'Chinese to Pinyin – Tone Marks or Numbers',
    description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones.',
    keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
  },
  formats: 'Output format',
  tone: 'Tone marks',
  number: 'Tone numbers',
  plain: 'No tones',
  input: 'Enter Chinese characters',
  convert: 'Convert to Pinyin',
  result: 'Pinyin result',
  privacy: 'Your text stays on this device.',
};

export type Texts = typeof texts;
export default texts;
