import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron 表达式生成器 – 常用预设与字段解释',
    description: '选择常用预设或直接输入 Cron 表达式，并查看各字段的说明。',
    keywords: ['Cron 表达式', 'Cron 生成器', 'crontab', '定时任务'],
  },
  presetsCaption: '常用预设',
  presets: {
    everyMinute: '每分钟',
    everyHour: '每小时',
    midnight: '每天零点',
    dailyAtNine: '每天 9:00',
    mondayAtNine: '每周一 9:00',
    firstOfMonth: '每月 1 日',
    weekdaysAtNine: '工作日 9:00',
    everyFiveMinutes: '每 5 分钟',
    everyThirtyMinutes: '每 30 分钟',
    twiceDaily: '8:00 和 20:00',
  },
  expression: 'Cron 表达式',
  format: '格式：分 时 日 月 星期',
  explanation: '说明',
  invalid: 'Cron 表达式无效（需要 5 个字段）',
  minute: {every: '每分钟', step: '每 {step} 分钟', at: '第 {minute} 分'},
  hour: {every: '每小时', list: '{hours} 点', step: '每 {step} 小时', at: '{hour}:00'},
} satisfies Texts;
