const texts = {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Convert Unix timestamps to dates and dates to timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
};

export type Texts = typeof texts;
export default texts;
