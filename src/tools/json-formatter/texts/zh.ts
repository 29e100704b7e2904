import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 格式化 – 美化、压缩与校验',
    description: '美化、压缩和校验 JSON，还能转为 CSV 或 YAML。全程在本机处理。',
    keywords: ['JSON 格式化', 'JSON 美化', 'JSON 校验', 'JSON 转 CSV', 'JSON 转 YAML'],
  },
  modeCaption: '输出格式',
  modes: {
    pretty: {
      label: '格式化',
      description: '带缩进',
      run: '格式化 JSON',
    },
    minify: {
      label: '压缩',
      description: '去除空白',
      run: '压缩 JSON',
    },
    csv: {
      label: '转 CSV',
      description: '数组转表格',
      run: '转换为 CSV',
    },
    yaml: {
      label: '转 YAML',
      description: 'YAML 格式',
      run: '转换为 YAML',
    },
  },
  inputLabel: '输入 JSON',
  loadSample: '加载示例',
  blankInput: '请输入 JSON 内容',
  syntaxErrorPrefix: 'JSON 语法错误：',
  heading: '输出结果',
  failures: {
    CSV_NEEDS_LIST: '转换为 CSV 需要非空的 JSON 数组',
    CSV_NULL_ROW: 'null 无法转为 CSV 行，请删除数组中的 null 元素。',
  },
} satisfies Texts;
