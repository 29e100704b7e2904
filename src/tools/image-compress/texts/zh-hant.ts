import type {Texts} from './en.ts';

export default {
  head: {
    title: '圖片壓縮 – 將照片縮到指定的檔案大小',
    description: '將照片壓縮到 200 KB、500 KB、1 MB 或自訂的大小以內，也能自行選擇格式與品質。',
    keywords: ['圖片壓縮', '照片壓縮', '壓縮到 200 KB', '壓縮到 500 KB', '縮小圖檔', '指定檔案大小'],
  },
} satisfies Texts;
