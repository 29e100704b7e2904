import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Conversion de casse – camelCase, snake_case et autres',
    description:
      'Convertissez du texte en camelCase, PascalCase, snake_case, kebab-case, majuscules et d’autres casses.',
    keywords: ['convertisseur de casse', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: "Saisir du texte ou le nom d'une variable",
  placeholder: 'p. ex. hello world, helloWorld, hello_world',
} satisfies Texts;
