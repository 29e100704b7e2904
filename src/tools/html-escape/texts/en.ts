const texts = {
  head: {
    title: 'HTML Escape and Unescape – Text to Entities and Back',
    description: 'Escape text for safe use in HTML, or turn HTML entities back into characters.',
    keywords: ['HTML escape', 'HTML unescape', 'HTML entities', 'prevent XSS'],
  },
  escape: {
    placeholder: 'Enter HTML, e.g. <div class="test">',
  },
  unescape: {
    placeholder: 'Enter the text to unescape, e.g. &lt;div&gt;',
  },
};

export type Texts = typeof texts;
export default texts;
