import type {Texts} from './en.ts';

export default {
  head: {
    title: 'CSS 格式化 – 代码美化与压缩',
    description: '把 CSS 整理成缩进清晰的格式，或压缩以减小体积。全程在本机处理。',
    keywords: ['CSS 格式化', 'CSS 美化', 'CSS 压缩', 'CSS 代码整理'],
  },
  inputLabel: '输入 CSS',
  placeholder: '在此粘贴 CSS 代码…',
  blankInput: '请输入 CSS 代码',
} satisfies Texts;
