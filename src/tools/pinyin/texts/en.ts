const texts = {
  head: {
    title: 'Chinese to Pinyin – Tone Marks or Numbers',
    description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones.',
    keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
  },
};

export type Texts = typeof texts;
export default texts;
