import type {Texts} from './en.ts';

export default {
  head: {
    title: '图片遮挡与拼图 – 截图打码、加水印、拼长图',
    description: '用黑色色块遮住截图或照片中的隐私信息，添加文字水印，或把多张图片拼成一张。',
  },
} satisfies Texts;
