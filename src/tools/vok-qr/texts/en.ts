const texts = {
  head: {
    title: 'Vok QR',
    description: 'Send an offline QR message to one device and open it once',
    keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
  },
};

export type Texts = typeof texts;
export default texts;
