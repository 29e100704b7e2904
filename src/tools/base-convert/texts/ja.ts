import type {Texts} from './en.ts';

export default {
  head: {
    title: '基数変換 – 2進数・8進数・10進数・16進数',
    description: '2進数、8進数、10進数、16進数の整数を相互に変換します。桁数の多い数も正確に変換できます。',
    keywords: ['基数変換', '進数変換', '2進数 10進数変換', '10進数 16進数変換'],
  },
} satisfies Texts;
