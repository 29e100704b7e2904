import type {Texts} from './en.ts';

export default {
  head: {
    title: '单位换算器 – 234 种单位、100 个计算器',
    description: '换算长度、重量、温度、功率等单位，还有日常生活、制冷和数据中心等场景的计算器。',
    keywords: ['单位换算', '单位转换', 'kVA 计算', '冷吨换算', 'PUE 计算'],
  },
} satisfies Texts;
