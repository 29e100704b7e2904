import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 合并 – 多个 PDF 合成一个',
    description: '排好顺序，把多个 PDF 合并成一个文件。全程在本机处理。',
    keywords: ['PDF 合并', '合并 PDF', 'PDF 拼接', 'PDF 合成'],
  },
  picker: {
    prompt: '拖拽 PDF 到此处，或从设备选择文件',
    hint: '最多 20 个文件、总计 100 MB、合并后不超过 200 页',
    buttonLabel: '选择 PDF 文件',
  },
  refusals: {
    type: '只能添加 PDF 文件，请移除其他格式后重试。',
    size: '单个 PDF 最大支持 50 MB。',
    count: '最多可合并 {max} 个 PDF。',
    totalSize: '所有 PDF 的总大小不能超过 100 MB。',
  },
  list: {
    heading: '合并顺序',
    summary: '{count} 个文件 · {size}',
  },
  failures: {
    tooFewFiles: '请至少添加两个 PDF 文件。',
    tooManyPages: 'PDF 总页数不能超过 {max} 页。',
    unreadable: '无法读取“{name}”。请移除该文件后重试；其他文件和顺序已保留。',
    other: '无法生成合并文件，请检查可用存储空间后重试。',
  },
  status: {
    reading: '正在读取 PDF…',
    writing: '正在生成合并文件…',
    done: '已合并 {files} 个文件，共 {pages} 页。',
  },
  note: '所有文件仅在当前浏览器中处理，不会上传到服务器',
} satisfies Texts;
