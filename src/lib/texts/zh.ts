import type {Texts} from './en.ts';

export default {
  copy: '复制',
  copied: '已复制 ✓',
  clear: '清空',
  swap: '互换',
  liveHint: '输入时结果会自动更新。',
  blankInput: '请先输入内容',
  processedLocally: '全程在浏览器中处理，数据不会发送到服务器',
} satisfies Texts;
