import type {Texts} from './en.ts';

export default {
  head: {
    title: '正则测试器 – 实时高亮匹配结果',
    description: '用自己的文本测试正则表达式，边输入边查看高亮的匹配结果。',
    keywords: ['正则测试', '正则表达式', '正则匹配', 'regex'],
  },
  pattern: '正则表达式',
  patternPlaceholder: '例如 \\d{3}-\\d{4}',
  flags: '修饰符',
  flagNames: {g: '全局', i: '忽略大小写', m: '多行', s: '点号匹配换行'},
  text: '测试文本',
  textPlaceholder: '输入要测试的文本…',
  matches: '匹配结果：{count}',
  noMatch: '没有匹配项',
  details: '匹配详情',
  match: '位置 {index}: {text}',
  groups: '分组: [{groups}]',
  timeout: '表达式运行超过 250 ms，已中止以免应用卡顿。',
  failed: '无法运行该表达式。',
} satisfies Texts;
