const texts = {
  head: {
    title: 'Color Converter – HEX, RGB, and HSL',
    description: 'Convert colors between HEX, RGB, and HSL with a live preview as you type.',
    keywords: ['color converter', 'HEX to RGB', 'RGB to HSL', 'color codes'],
  },
  pickColor: 'Pick a color',
};

export type Texts = typeof texts;
export default texts;
