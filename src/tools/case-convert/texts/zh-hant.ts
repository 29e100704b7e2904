import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Case Converter – camelCase, snake_case and More',
    description: 'Convert text between camelCase, PascalCase, snake_case, kebab-case, upper case and more.',
    keywords: ['case converter', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: '輸入文字或變數名',
  placeholder: '例如：hello world, helloWorld, hello_world',
} satisfies Texts;
