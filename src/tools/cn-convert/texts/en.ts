const texts = {
  head: {
    title: 'Simplified and Traditional Chinese',
    description: 'Convert common Chinese characters between Simplified and Traditional forms',
    keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
  },
  s2t: 'Simplified → Traditional',
  t2s: 'Traditional → Simplified',
  simplified: 'Enter Simplified Chinese',
  traditional: 'Enter Traditional Chinese',
  help: 'The result updates as you type or change direction.',
  result: 'Converted text',
  privacy: 'Your text stays on this device.',
};

export type Texts = typeof texts;
export default texts;
