import type {Texts} from './en.ts';

export default {
  head: {
    title: '照片遮蔽與拼貼 – 遮住個資、加浮水印、拼接截圖',
    description: '用黑色方塊遮住照片或截圖上的個資，加上文字浮水印，或將多張圖片接成一張。',
  },
} satisfies Texts;
