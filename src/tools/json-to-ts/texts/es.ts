import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON to TypeScript – Generate Interfaces',
    description: 'Turn a JSON object into TypeScript interfaces. Your data stays on your device.',
    keywords: ['JSON to TypeScript', 'TypeScript interface', 'JSON types', 'generate interfaces'],
  },
} satisfies Texts;
