import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Maiuscole e minuscole – camelCase, snake_case e altri stili',
    description: 'Converti il testo in camelCase, PascalCase, snake_case, kebab-case, maiuscolo e altri stili.',
    keywords: ['convertire maiuscole e minuscole', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: 'Inserisci testo o nome variabile',
  placeholder: 'ad es. hello world, helloWorld, hello_world',
} satisfies Texts;
