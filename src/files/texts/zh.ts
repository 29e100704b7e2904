/*
 * Words the saving, sharing, renaming and previewing of files, and the reading of shared images,
 * in Simplified Chinese.
 */
import type {Texts} from './en.ts';

/**
 * `shareReady` asks for a second tap: `useOutputActions` shows it when the file took so long that
 * the first tap no longer opens a share sheet.
 */
export default {
  saveImage: '保存图片',
  shareImage: '分享图片',
  savePdf: '保存 PDF',
  sharePdf: '分享 PDF',
  panel: {
    saving: '正在保存…',
    sharing: '正在分享…',
    saveFailed: '无法保存文件，请重试。',
    shareFailed: '无法分享文件，请重试。',
    shareReady: '文件已准备好，请再次轻点分享。',
    unsupported: '当前设备无法分享此格式，可以保存文件。',
  },
  rename: {
    name: '文件名',
    invalid: '请输入较短的文件名，避免路径符号和控制字符。',
  },
  preview: {
    image: '预览图片',
    pdf: '预览 PDF',
    close: '关闭',
    previous: '上一页',
    next: '下一页',
    page: '第 {page} 页 / 共 {count} 页',
    unavailable: '无法显示预览。仍可保存或分享文件。',
  },
  sharedImages: {
    reading: '正在读取分享的图片…',
    readFailed: '无法读取分享的图片，请重新选择。每次最多 20 张，每张不超过 25 MiB、4000 万像素，总计不超过 100 MiB。',
    otherUses: '分享原图的其他用途',
    links: {
      'id-card-a4': '将正反面排到一张 A4',
      'image-privacy': '遮挡、加水印或拼图',
      'image-compress': '压缩分享的原图',
      'image-to-pdf': '将分享的原图转为 PDF',
    },
  },
} satisfies Texts;
