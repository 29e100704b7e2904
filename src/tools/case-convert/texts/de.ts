import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Schreibweise ändern – camelCase, snake_case und mehr',
    description: 'Konvertieren Sie zwischen camelCase, snake_case, kebab-case, PascalCase und mehr.',
    keywords: ['Fallumformer', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase-Umformer'],
  },
  inputLabel: 'Geben Sie Text oder Variablenname ein',
  placeholder: 'z. B. hello world, helloWorld, hello_world',
} satisfies Texts;
