const texts = {
  head: {
    title: 'HTML Escape and Unescape – Entities Both Ways',
    description: 'Escape text for safe use in HTML, or turn HTML entities back into characters.',
    keywords: ['HTML escape', 'HTML unescape', 'HTML entities', 'prevent XSS'],
  },
};

export type Texts = typeof texts;
export default texts;
