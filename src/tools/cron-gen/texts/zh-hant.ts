import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron 運算式產生器 – 排程範本與白話說明',
    description: '挑選常用範本或自行輸入 Cron 運算式，每個欄位都有白話說明。',
    keywords: ['Cron 運算式', 'Cron 產生器', 'crontab', '排程設定'],
  },
} satisfies Texts;
