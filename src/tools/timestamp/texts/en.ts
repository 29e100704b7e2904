const texts = {
  head: {
    title: 'Timestamp Converter – Unix Time to Date and Back',
    description: 'Convert Unix timestamps to dates and dates to timestamps, in seconds or milliseconds.',
    keywords: ['Unix timestamp', 'timestamp converter', 'epoch converter', 'timestamp to date'],
  },
  clock: {
    label: 'Current Unix timestamp',
    waiting: 'Reading the device’s clock',
  },
  toDate: {
    heading: 'Timestamp → Date',
    placeholder: 'Enter a timestamp (seconds or ms)',
    localTime: 'Local time',
    failure: 'Invalid timestamp — enter whole seconds or milliseconds, such as 1768496400',
  },
  toTimestamp: {
    heading: 'Date → Timestamp',
    seconds: 'Seconds',
    milliseconds: 'Milliseconds',
    failure: 'Invalid date — use YYYY-MM-DD HH:mm:ss',
  },
  hint: 'Updates as you type',
};

export type Texts = typeof texts;
export default texts;
