import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Mayúsculas y minúsculas – camelCase, snake_case y más',
    description: 'Convierte texto entre camelCase, PascalCase, snake_case, kebab-case, mayúsculas y otros estilos.',
    keywords: ['convertir mayúsculas y minúsculas', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: 'Introduzca texto o nombre de variable',
  placeholder: 'p. ej., hello world, helloWorld, hello_world',
} satisfies Texts;
