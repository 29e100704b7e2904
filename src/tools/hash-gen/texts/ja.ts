import type {Texts} from './en.ts';

export default {
  head: {
    title: 'ハッシュ生成 – SHA-1・SHA-256・SHA-512',
    description: 'テキストのSHA-1、SHA-256、SHA-384、SHA-512のハッシュをデバイス上で計算します。',
    keywords: ['ハッシュ生成', 'ハッシュ値計算', 'SHA-256', 'SHA-512', 'SHA-1'],
  },
} satisfies Texts;
