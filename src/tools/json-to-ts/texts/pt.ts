import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON para TypeScript – Gerar interfaces',
    description: 'Gere interfaces TypeScript a partir de um objeto JSON. Os dados não saem do seu dispositivo.',
    keywords: ['JSON para TypeScript', 'interface TypeScript', 'tipos de JSON', 'gerar interfaces'],
  },
} satisfies Texts;
