const texts = {
  head: {
    title: 'Regex Tester – See Matches as You Type',
    description: 'Test a regular expression against your text and see every match highlighted as you type.',
    keywords: ['regex tester', 'regular expression', 'regex match', 'test regex'],
  },
  pattern: 'Regular expression',
  patternPlaceholder: 'e.g. \\d{3}-\\d{4}',
  flags: 'Flags',
  flagNames: {g: 'Global', i: 'Case-insensitive', m: 'Multiline', s: 'Dotall'},
  text: 'Test string',
  textPlaceholder: 'Enter the text to test…',
  matches: 'Matches: {count}',
  noMatch: 'No matches',
  details: 'Match details',
  match: 'Index {index}: {text}',
  groups: 'Groups: [{groups}]',
  timeout: 'The expression took more than 250 ms and was stopped to keep the app responsive.',
  failed: 'The expression could not be run.',
};

export type Texts = typeof texts;
export default texts;
