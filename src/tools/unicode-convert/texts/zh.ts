import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Unicode Converter – Text to \\uXXXX and Back',
    description: 'Turn text into \\uXXXX escapes and escapes back into text.',
    keywords: ['Unicode converter', 'Unicode escape', '\\u escape', 'Unicode to text'],
  },
  decode: {
    inputLabel: 'Unicode 字符串',
    placeholder: '输入 \\u 格式的 Unicode 字符串…',
    failure: '解码失败：输入的不是有效的 Unicode 字符串',
  },
} satisfies Texts;
