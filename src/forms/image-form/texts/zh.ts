/*
 * Wording for the image forms in simplified Chinese characters, checked against the English keys.
 */
import type {Texts} from './en.ts';

/**
 * 4000 万 is 4000 × 10,000, the same 40 million pixels.
 */
export default {
  prompt: '拖拽一张图片到此处，或从设备选择文件',
  hint: '支持 JPG、PNG、WebP，最大 25 MB',
  choose: '选择图片',
  format: '输出格式',
  wrongType: '请选择 JPG、PNG 或 WebP 图片。',
  tooLarge: '图片最大支持 25 MB。',
  tooManyPixels: '图片总像素不能超过 4000 万。',
  unreadable: '无法读取这张图片，请选择未损坏的 JPG、PNG 或 WebP 文件。',
  processedLocally: '图片仅在当前浏览器中处理，不会上传到服务器',
  otherFormat: '当前设备已改为输出 {format}。',
} satisfies Texts;
