import type {Texts} from './en.ts';

export default {
  head: {
    title: '亲戚称呼计算器 – 这位亲戚该怎么叫',
    description: '从自己出发，一步步点选亲属关系，查出这位亲戚该怎么称呼。',
    keywords: ['亲戚称呼计算器', '亲戚关系', '亲属称谓', '亲戚怎么叫'],
  },
  chain: '关系链：',
  self: '我',
  term: '称呼',
  startHint: '从“我”开始，点击下方按钮选择关系',
  undo: '撤销一步',
  reset: '重新开始',
  privacy: '纯前端处理，数据不会上传到服务器',
  groups: {
    elder: '长辈',
    peer: '平辈',
    junior: '晚辈',
    spouse: '配偶',
  },
  relations: {
    f: '父亲',
    m: '母亲',
    ob: '哥哥',
    lb: '弟弟',
    os: '姐姐',
    ls: '妹妹',
    s: '儿子',
    d: '女儿',
    h: '丈夫',
    w: '妻子',
  },
} satisfies Texts;
