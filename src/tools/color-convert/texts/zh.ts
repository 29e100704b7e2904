import type {Texts} from './en.ts';

export default {
  head: {
    title: '颜色转换 – HEX、RGB、HSL',
    description: '输入 HEX 或 RGB 色值，或直接取色，即可预览颜色并得到对应的 HEX、RGB 和 HSL 值。',
    keywords: ['颜色转换', 'HEX 转 RGB', 'RGB 转 HSL', '颜色代码'],
  },
  pickColor: '选择颜色',
} satisfies Texts;
