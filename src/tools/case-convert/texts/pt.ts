import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Case Converter – camelCase, snake_case and More',
    description: 'Convert text between camelCase, PascalCase, snake_case, kebab-case, upper case and more.',
    keywords: ['case converter', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: 'Introduza o texto ou o nome da variável',
  placeholder: 'p. ex., hello world, helloWorld, hello_world',
} satisfies Texts;
