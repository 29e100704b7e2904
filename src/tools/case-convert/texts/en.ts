const texts = {
  head: {
    title: 'Case Converter – camelCase, snake_case, and More',
    description: 'Convert text between camelCase, PascalCase, snake_case, kebab-case, uppercase, and more.',
    keywords: ['case converter', 'camelCase', 'snake_case', 'kebab-case', 'PascalCase'],
  },
  inputLabel: 'Text or variable name',
  placeholder: 'e.g. hello world, helloWorld, hello_world',
};

export type Texts = typeof texts;
export default texts;
