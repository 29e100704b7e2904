import type {Texts} from './en.ts';

export default {
  head: {
    title: '親屬稱謂 – 查查親戚該怎麼稱呼',
    description: '從自己開始，依序點選家族關係，就能查到這位親戚的稱謂。',
    keywords: ['親屬稱謂', '親戚稱呼', '親戚稱謂計算機', '亲戚称呼'],
  },
  chain: '關係：',
  self: '我',
  term: '中文親屬稱呼',
  startHint: '從你自己開始，接著依序選擇每段關係。',
  undo: '取消上一步',
  reset: '重新開始',
  privacy: '你的選擇只在此裝置上處理。',
  groups: {
    elder: '父母',
    peer: '兄弟姊妹',
    junior: '子女',
    spouse: '配偶',
  },
  relations: {
    f: '父親',
    m: '母親',
    ob: '哥哥',
    lb: '弟弟',
    os: '姊姊',
    ls: '妹妹',
    s: '兒子',
    d: '女兒',
    h: '丈夫',
    w: '妻子',
  },
} satisfies Texts;
