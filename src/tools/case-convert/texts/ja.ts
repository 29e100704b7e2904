import type {Texts} from './en.ts';

export default {
  head: {
    title: '大文字・小文字変換 – camelCaseやsnake_caseにも',
    description: '英語のテキストや変数名を、camelCase、PascalCase、snake_case、kebab-case、大文字などに変換します。',
    keywords: ['大文字小文字変換', 'キャメルケース', 'スネークケース', 'ケバブケース', 'パスカルケース'],
  },
  inputLabel: 'テキストまたは変数名を入力',
  placeholder: '例：hello world, helloWorld, hello_world',
} satisfies Texts;
