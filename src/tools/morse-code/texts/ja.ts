import type {Texts} from './en.ts';

export default {
  head: {
    title: 'モールス信号 – 変換して音で聞く',
    description: '英字や数字のテキストをモールス信号に変換し、元のテキストにも戻せます。音で再生することもできます。',
    keywords: ['モールス信号', 'モールス信号変換', 'モールス符号', 'モールス信号 音'],
  },
} satisfies Texts;
