const texts = {
  head: {
    title: 'RMB Amount in Chinese – Formal Numerals',
    description: 'Write a yuan amount in the formal Chinese numerals used on receipts, invoices, and contracts.',
    keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
  },
};

export type Texts = typeof texts;
export default texts;
