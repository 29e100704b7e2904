import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片转 PDF – 支持 JPG、PNG、WebP',
    description: '排好顺序，把 JPG、PNG 或 WebP 图片合成一个 PDF。全程在本机处理。',
    keywords: ['图片转 PDF', 'JPG 转 PDF', 'PNG 转 PDF', '照片转 PDF'],
  },
  picker: {
    prompt: '拖拽图片到此处，或从设备选择文件',
    hint: '支持 JPG、PNG、WebP 和设备可解码的 HEIC。最多 20 张、总计 100 MB、累计 8000 万像素',
    buttonLabel: '选择图片',
  },
  refusals: {
    type: '请选择 JPG、PNG、WebP 或设备支持的 HEIC 图片。',
    size: '单张图片最大支持 25 MB。',
    count: '最多可添加 {limit} 张图片。',
    totalSize: '所有图片的总大小不能超过 100 MB。',
  },
  list: {
    heading: '页面顺序',
    summary: '{count} 张 · {size}',
  },
  pageSize: {
    label: '页面尺寸',
    a4: 'A4（自动横竖版）',
    original: '跟随图片尺寸',
  },
  margin: {
    label: '页面留白',
    none: '无留白',
    small: '小',
    large: '大',
  },
  create: '生成 PDF',
  creating: '正在生成…',
  status: {
    converting: '正在转换图片…',
    processing: '正在处理第 {index}/{count} 张图片…',
    done: '已生成包含 {count} 页的 PDF。',
  },
  failures: {
    imageTooLarge: '单张图片总像素不能超过 4000 万。',
    totalPixels: '所有图片的累计像素不能超过 8000 万。',
    unreadable: '无法读取“{name}”。请移除该图片后重试；其他图片和顺序已保留。',
    other: '无法生成 PDF，请检查可用存储空间后重试。',
  },
  note: '图片仅在当前浏览器中处理，不会上传到服务器',
} satisfies Texts;
