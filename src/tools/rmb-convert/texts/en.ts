const texts = {
  head: {
    title: 'RMB Amount in Chinese – Formal Numerals',
    description: 'Write a yuan amount in the formal Chinese numerals used on receipts, invoices, and contracts.',
    keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
  },
  amount: 'Amount in yuan',
  example: 'Example: 1234.56',
  convert: 'Convert to Chinese numerals',
  invalid: 'Enter an amount of zero or more, using only digits and a decimal point, such as 1234.56.',
  tooLarge: 'The rounded amount can have at most 16 digits before the decimal point.',
  privacy: 'Amounts are rounded to the nearest fen (0.01 yuan) on this device.',
};

export type Texts = typeof texts;
export default texts;
