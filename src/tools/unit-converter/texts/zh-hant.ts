import type {Texts} from './en.ts';

export default {
  head: {
    title: '單位換算 – 234 種單位與 100 種計算器',
    description: '換算長度、重量、溫度、功率等單位，另有日常生活、冷卻與資料中心的各式計算器。',
    keywords: ['單位換算', '度量衡換算', 'kVA 計算', '冷凍噸', 'PUE 計算'],
  },
} satisfies Texts;
