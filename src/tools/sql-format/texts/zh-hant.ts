import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL 格式化 – 讓查詢更好讀',
    description: '依照所用資料庫的語法與慣用的縮排方式，將 SQL 查詢排版整齊。',
    keywords: ['SQL 格式化', 'SQL 排版', 'SQL 美化', 'SQL 縮排'],
  },
} satisfies Texts;
