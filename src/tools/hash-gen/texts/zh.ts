import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Hash 生成器 – 计算 SHA-1、SHA-256、SHA-512',
    description: '在本机计算文本的 SHA-1、SHA-256、SHA-384 和 SHA-512 哈希值。',
    keywords: ['Hash 生成器', '哈希值计算', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
  placeholder: '输入要计算哈希值的文本…',
  hint: '停止输入后，四种哈希值会自动更新。',
  note: '全程在浏览器中处理，数据不会离开你的设备',
} satisfies Texts;
