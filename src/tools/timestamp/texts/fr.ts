import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Turn Unix timestamps into dates and dates into timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
} satisfies Texts;
