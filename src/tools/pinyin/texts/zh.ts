import type {Texts} from './en.ts';

export default {
  head: {
    title: '汉字转拼音 – 可选声调符号或数字声调',
    description: '把汉字转换为汉语拼音，可选声调符号、数字声调或不标声调。',
    keywords: ['汉字转拼音', '拼音转换', '汉语拼音', '拼音声调'],
  },
  formats: '输出格式',
  tone: '带声调',
  number: '数字声调',
  plain: '无声调',
  input: '输入汉字',
  convert: '转换',
  result: '转换结果',
  privacy: '纯前端处理，数据不会上传到服务器',
} satisfies Texts;
