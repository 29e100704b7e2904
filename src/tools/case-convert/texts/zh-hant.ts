import type {Texts} from './en.ts';

export default {
  head: {
    title: '大小寫轉換 – camelCase、snake_case 等命名格式',
    description: '將英文或變數名稱轉成 camelCase、PascalCase、snake_case、kebab-case、全大寫等格式。',
    keywords: ['大小寫轉換', '英文大小寫', '駝峰式命名', 'camelCase', 'snake_case'],
  },
  inputLabel: '輸入文字或變數名',
  placeholder: '例如：hello world, helloWorld, hello_world',
} satisfies Texts;
