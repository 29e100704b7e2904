import type {Texts} from './en.ts';

export default {
  head: {
    title: '文字差異比對 – 逐行找出不同之處',
    description: '貼上兩個版本的文字，逐行比對，看出新增與刪除了哪些內容。',
    keywords: ['文字比對', '差異比對', '文章比對', 'diff'],
  },
  original: {label: '原始文字', placeholder: '貼上原始文字…'},
  changed: {label: '修改後的文字', placeholder: '貼上修改後的文字…'},
  hint: '任一側變更後，比對結果會自動更新。',
  clearBoth: '全部清除',
  tooManyLines: '每側最多支援 1,000 行。',
} satisfies Texts;
