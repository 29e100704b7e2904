import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON整形 – 圧縮・検証・CSVとYAMLへの変換',
    description: 'JSONを見やすく整形、圧縮、検証し、CSVやYAMLにも変換できます。処理はデバイス上で完結します。',
    keywords: ['JSON整形', 'JSONフォーマッター', 'JSON検証', 'JSON CSV変換', 'JSON YAML変換'],
  },
} satisfies Texts;
