import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Markdown 预览 – 边写边看排版效果',
    description: '输入 Markdown，即时查看排版效果。全程在本机处理。',
    keywords: ['Markdown 预览', 'Markdown 编辑器', 'Markdown 转 HTML', 'Markdown 渲染'],
  },
  loadSample: '加载示例',
  copy: '复制 HTML',
  copied: '已复制 HTML ✓',
  placeholder: '输入 Markdown 内容...',
  preview: '预览',
  emptyHint: '',
  imageMarker: '外部图片未加载',
  failed: '无法预览这段文本，请缩短后再试。',
} satisfies Texts;
