import type {Texts} from './en.ts';

export default {
  head: {
    title: 'XML-JSON 互转 – 双向转换，保留属性',
    description: '把 XML 转为 JSON，或把 JSON 转为 XML，属性也一并转换。全程在本机处理。',
    keywords: ['XML 转 JSON', 'JSON 转 XML', 'XML 转换', 'XML 属性'],
  },
  input: '输入 {format}',
  convert: '转换',
  output: '{format} 输出',
  failed: '转换失败：{reason}',
  checkInput: '请检查输入内容',
} satisfies Texts;
