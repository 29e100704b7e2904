import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSONをTypeScriptに変換 – インターフェースを生成',
    description: 'JSONオブジェクトからTypeScriptのインターフェースを生成します。処理はデバイス上で完結します。',
    keywords: ['JSON TypeScript変換', 'TypeScriptインターフェース', 'JSON型定義', '型定義生成'],
  },
  rootName: 'ルートのインターフェース名',
  input: 'JSON入力',
  convert: 'TypeScriptに変換',
  output: 'TypeScript出力',
  outputHint: 'TypeScriptのインターフェースがここに表示されます…',
  blank: 'JSONを入力してください',
  invalid: 'JSONが正しくありません：{reason}',
} satisfies Texts;
