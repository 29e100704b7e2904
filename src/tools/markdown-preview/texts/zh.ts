import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown 预览 – 边写边看排版效果',
    description: '输入 Markdown，即时查看排版效果。全程在本机处理。',
    keywords: ['Markdown 预览', 'Markdown 编辑器', 'Markdown 转 HTML', 'Markdown 渲染'],
  },
} satisfies Texts;
