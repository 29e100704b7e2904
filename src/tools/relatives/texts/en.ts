const texts = {
  head: {
    title: 'Chinese Kinship Terms – What to Call Your Relatives',
    description: 'Build a family relationship step by step and find the Chinese term for that relative.',
    keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
  },
};

export type Texts = typeof texts;
export default texts;
