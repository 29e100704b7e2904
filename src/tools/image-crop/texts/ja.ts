import type {Texts} from './en.ts';

export default {
  head: {
    title: '画像の切り抜き – 自由に、またはアスペクト比を固定して',
    description: 'ドラッグで画像を切り抜きます。1:1や4:3などのアスペクト比に固定でき、必要な形式で保存できます。',
    keywords: ['画像トリミング', '画像切り抜き', '写真トリミング', '縦横比'],
  },
  caption: '切り抜き領域を選択するにはドラッグ',
  area: '画像の切り取り領域。ドラッグで選択するか、下の数字フィールドを使用',
  aspectRatio: 'アスペクト比',
  free: '自由',
  width: 'Width',
  height: 'Height',
  crop: '画像を切り抜く',
  cropping: '切り抜き…',
  failed: '切り取りができませんでした。切り取り領域を再選択してお試しください',
  preview: '切り抜いた画像のプレビュー',
} satisfies Texts;
