import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 格式化 – 美化、压缩与校验',
    description: '美化、压缩和校验 JSON，还能转为 CSV 或 YAML。全程在本机处理。',
    keywords: ['JSON 格式化', 'JSON 美化', 'JSON 校验', 'JSON 转 CSV', 'JSON 转 YAML'],
  },
} satisfies Texts;
