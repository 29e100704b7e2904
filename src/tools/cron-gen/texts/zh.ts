import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron 表达式生成器 – 常用预设与字段解释',
    description: '选择常用预设或直接输入 Cron 表达式，每个字段的含义一看就懂。',
    keywords: ['Cron 表达式', 'Cron 生成器', 'crontab', '定时任务'],
  },
} satisfies Texts;
