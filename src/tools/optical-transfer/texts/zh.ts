/*
 * Supplies only the page head in Simplified Chinese; Texts requires no other group.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: '光传文件 – 用动态二维码离线传文件',
    description: '一台设备播放动态二维码，另一台用摄像头扫描，没有网络也能传文件。',
    keywords: ['光传文件', '离线传文件', '动态二维码', '手机互传', '无网传输'],
  },
} satisfies Texts;
