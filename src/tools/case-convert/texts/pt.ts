import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Maiúsculas e minúsculas – camelCase, snake_case e mais',
    description: 'Converta texto entre camelCase, PascalCase, snake_case, kebab-case, maiúsculas e outros estilos.',
    keywords: ['converter maiúsculas e minúsculas', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: 'Introduza o texto ou o nome da variável',
  placeholder: 'p. ex., hello world, helloWorld, hello_world',
} satisfies Texts;
