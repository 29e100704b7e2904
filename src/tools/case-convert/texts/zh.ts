import type {Texts} from './en.ts';

export default {
  head: {
    title: '大小写转换 – 驼峰、下划线等命名互转',
    description: '把英文或变量名转为 camelCase、PascalCase、snake_case、kebab-case、全大写等形式。',
    keywords: ['大小写转换', '驼峰命名', '下划线命名', 'camelCase', 'snake_case'],
  },
  inputLabel: '输入文本或变量名',
  placeholder: '例如：hello world、helloWorld、hello_world',
} satisfies Texts;
