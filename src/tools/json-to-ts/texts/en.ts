const texts = {
  head: {
    title: 'JSON to TypeScript – Generate Interfaces',
    description: 'Generate TypeScript interfaces from a JSON object. Your data stays on your device.',
    keywords: ['JSON to TypeScript', 'TypeScript interface', 'JSON types', 'generate interfaces'],
  },
};

export type Texts = typeof texts;
export default texts;
