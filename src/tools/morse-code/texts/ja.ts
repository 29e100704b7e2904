import type {Texts} from './en.ts';

export default {
  head: {
    title: 'モールス信号 – 変換して音で聞く',
    description: '英字や数字のテキストをモールス信号に変換し、元のテキストにも戻せます。音で再生することもできます。',
    keywords: ['モールス信号', 'モールス信号変換', 'モールス符号', 'モールス信号 音'],
  },
  encode: {
    label: 'テキスト → モールス',
    heading: 'モールス信号',
  },
  decode: {
    label: 'モールス → テキスト',
    inputLabel: 'モールス信号',
    placeholder: 'モールス信号を入力（例：.... . .-.. .-.. --- / .-- --- .-. .-.. -..）',
    heading: 'デコードしたテキスト',
    failure: 'デコードできませんでした。正しいモールス信号ではありません',
  },
  play: '再生',
  stop: '停止',
} satisfies Texts;
