import type {Texts} from './en.ts';

export default {
  head: {
    title: '中国語の親族呼称 – 親戚の呼び方を調べる',
    description: '家族関係を順にたどって、その親族を中国語でどう呼ぶかを調べます。',
    keywords: ['家族関係の計算', '中国の親戚', '親戚の呼び方', '亲戚称呼'],
  },
  chain: '関係：',
  self: '自分',
  term: '中国の家族関係用語',
  startHint: '自分から始め、その後、関係を順に選んでください。',
  undo: '前のステップを元に戻す',
  reset: '最初からやり直す',
  privacy: '選択した内容はこのデバイス上でのみ処理されます。',
  groups: {
    elder: '両親',
    peer: 'きょうだい',
    junior: '子ども',
    spouse: '配偶者',
  },
  relations: {
    f: '父',
    m: '母',
    ob: '兄',
    lb: '弟',
    os: '姉',
    ls: '妹',
    s: '息子',
    d: '娘',
    h: '夫',
    w: '妻',
  },
} satisfies Texts;
