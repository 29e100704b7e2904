import type {Texts} from './en.ts';

export default {
  head: {
    title: '二维码识别器 – 读取图片中的二维码',
    description: '从照片或截图中识别二维码，读出其中的文本或链接。图片在本机处理。',
    keywords: ['二维码识别', '二维码解码', '图片扫码', '二维码解析'],
  },
  picker: {
    prompt: '拖拽二维码图片到此处，或从设备选择文件',
    hint: '支持 JPG、PNG、WebP，最大 25 MB',
    buttonLabel: '选择二维码图片',
  },
  errors: {
    notAnImage: '请选择包含二维码的 JPG、PNG 或 WebP 图片。',
    fileTooLarge: '图片最大支持 25 MB。',
    tooManyPixels: '图片总像素不能超过 4000 万。',
    noCode: '没有识别到二维码。请使用清晰、完整、对比度较高的图片再试。',
    unreadable: '无法读取这张图片，请选择未损坏的图片后重试。',
  },
  reading: '正在识别二维码…',
  decoded: '二维码识别成功。',
  preview: '待识别的二维码图片',
  resultLabel: '识别内容',
  copy: '复制内容',
  copied: '识别内容已复制。',
  copyFailed: '浏览器无法自动复制，请手动选择下方内容复制。',
  openLink: '打开识别到的链接',
  privacy: '图片和识别结果仅在当前浏览器中处理，不会上传到服务器',
} satisfies Texts;
