import type {Texts} from './en.ts';

export default {
  head: {
    title: 'UTF-8エンコード・デコード – テキストとバイト列',
    description: 'テキストのUTF-8バイト列を16進数で表示し、バイト列を元のテキストにも戻せます。',
    keywords: ['UTF-8エンコード', 'UTF-8デコード', 'UTF-8変換', 'UTF-8 16進数'],
  },
  decode: {
    inputLabel: 'UTF-8バイト列',
    placeholder: '16進数のバイト列を入力（例：48 65 6C 6C 6F…）',
    failure: 'デコードできませんでした。正しいUTF-8バイト列ではありません',
  },
} satisfies Texts;
