import type {Texts} from './en.ts';

export default {
  head: {
    title: '文字差異比對 – 逐行找出不同之處',
    description: '貼上兩個版本的文字，逐行比對，看出新增與刪除了哪些內容。',
    keywords: ['文字比對', '差異比對', '文章比對', 'diff'],
  },
} satisfies Texts;
