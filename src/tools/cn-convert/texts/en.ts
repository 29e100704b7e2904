const texts = {
  head: {
    title: 'Simplified and Traditional Chinese',
    description: 'Convert common Chinese characters between Simplified and Traditional forms',
    keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
  },
};

export type Texts = typeof texts;
export default texts;
