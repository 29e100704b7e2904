const texts = {
  head: {
    title: 'Regex Tester – See Matches as You Type',
    description: 'Test a regular expression against your text and see every match highlighted as you type.',
    keywords: ['regex tester', 'regular expression', 'regex match', 'test regex'],
  },
};

export type Texts = typeof texts;
export default texts;
