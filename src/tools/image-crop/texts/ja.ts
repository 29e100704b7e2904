import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像トリミング – 自由に、または縦横比を固定して',
    description: 'ドラッグで画像を切り抜きます。1:1や4:3などの縦横比に固定でき、必要な形式で保存できます。',
    keywords: ['画像トリミング', '画像切り抜き', '写真トリミング', '縦横比'],
  },
} satisfies Texts;
