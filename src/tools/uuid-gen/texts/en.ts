const texts = {
  head: {
    title: 'UUID Generator – Random v4 UUIDs in Bulk',
    description: 'Generate one or many random version 4 UUIDs at once: with dashes, without dashes, or in uppercase.',
    keywords: ['UUID generator', 'GUID generator', 'UUID v4', 'random UUID'],
  },
  heading: 'Generated UUIDs',
  copyAll: 'Copy all',
  generating: 'Generating UUIDs…',
  formats: {
    default: 'Standard',
    'no-dash': 'No dashes',
    upper: 'Uppercase',
  },
  count: 'How many: {count}',
  generate: 'Generate new UUIDs ({count})',
  note: 'Generated in your browser with {call}',
};

export type Texts = typeof texts;
export default texts;
