import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 转 TypeScript – 自动生成接口定义',
    description: '根据 JSON 对象生成 TypeScript 接口定义。全程在本机处理。',
    keywords: ['JSON 转 TypeScript', 'JSON 转 TS', 'TypeScript 接口', '生成类型定义'],
  },
  rootName: '根接口名称',
  input: '输入 JSON',
  convert: '转换为 TypeScript',
  output: 'TypeScript 输出',
  outputHint: 'TypeScript 接口将显示在这里…',
  blank: '请先输入 JSON',
  invalid: 'JSON 无效：{reason}',
} satisfies Texts;
