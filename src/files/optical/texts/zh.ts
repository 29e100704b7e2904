import type {Texts} from './en.ts';

export default {
  send: '传到电脑',
  close: '返回结果',
  instruction: '在电脑浏览器打开 {address}。 点击「打开摄像头」，持续扫描下方二维码，直到电脑显示文件校验完成。',
  preparing: '正在准备二维码…',
  failed: '无法生成二维码。请检查文件名，或重新生成文件。',
  limit: '光传支持最大 10 MB 的非空文件。请先压缩或减小文件。',
  qr: '文件传输动态二维码',
  pause: '暂停播放',
  resume: '继续播放',
} satisfies Texts;
