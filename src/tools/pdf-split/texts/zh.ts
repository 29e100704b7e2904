import type {Texts} from './en.ts';

export default {
  head: {
    title: 'PDF 拆分 – 逐页拆分或按范围提取',
    description: '把 PDF 逐页拆开，或按页码范围提取，再打包保存为 ZIP。全程在本机处理。',
    keywords: ['PDF 拆分', 'PDF 分割', '提取 PDF 页面', 'PDF 分页'],
  },
  picker: {
    prompt: '拖拽一个 PDF 到此处，或从设备选择文件',
    hint: '最大 50 MB、最多 200 页',
    buttonLabel: '选择 PDF 文件',
  },
  summary: '{pageCount} 页 · {size}',
  method: {
    legend: '拆分方式',
    pages: '每一页单独保存',
    ranges: '按页码范围拆分',
  },
  ranges: {
    label: '页码范围',
    placeholder: '例如：1-3,5,8-10',
    help: '每个逗号分隔的范围会生成一个 PDF，最后打包为 ZIP。',
  },
  refusals: {
    type: '请选择 PDF 文件。',
    size: 'PDF 最大支持 50 MB。',
    tooManyPages: 'PDF 不能超过 {maxPages} 页。',
    unreadable: '无法读取这个 PDF。文件可能已加密、损坏或格式不受支持。',
  },
  status: {
    reading: '正在读取 PDF…',
    pages: '正在逐页拆分…',
    ranges: '正在提取指定页码…',
    done: '已生成 {partCount} 个 PDF。',
  },
  failures: {
    ranges: '页码范围格式不正确。请输入 1-{pageCount} 之间的页码，例如 1-3,5,8-10。',
    other: '无法拆分这个 PDF，请重新选择文件后再试。',
  },
  save: '保存 ZIP',
  share: '分享 ZIP',
  note: 'PDF 仅在当前浏览器中处理，不会上传到服务器',
} satisfies Texts;
