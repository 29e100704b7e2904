import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON整形 – 圧縮・検証・CSVとYAMLへの変換',
    description: 'JSONを見やすく整形、圧縮、検証し、CSVやYAMLにも変換できます。処理はデバイス上で完結します。',
    keywords: ['JSON整形', 'JSONフォーマッター', 'JSON検証', 'JSON CSV変換', 'JSON YAML変換'],
  },
  modeCaption: '出力形式',
  modes: {
    pretty: {
      label: '整形',
      description: 'インデント付き',
      run: 'JSONを整形',
    },
    minify: {
      label: '圧縮',
      description: '空白文字を削除',
      run: 'JSONを圧縮',
    },
    csv: {
      label: 'CSVに変換',
      description: '配列を表に変換',
      run: 'CSVに変換',
    },
    yaml: {
      label: 'YAMLに変換',
      description: 'YAML形式',
      run: 'YAMLに変換',
    },
  },
  inputLabel: 'JSON入力',
  loadSample: '例を読み込む',
  blankInput: 'JSONコンテンツを入力してください',
  syntaxErrorPrefix: 'JSON構文エラー: ',
  heading: '出力',
  failures: {
    CSV_NEEDS_LIST: 'CSV conversion requires a non-empty JSON array',
    CSV_NULL_ROW: 'nullはCSVの行に変換できません。配列からnullの要素を削除してください。',
  },
} satisfies Texts;
