import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron 運算式產生器 – 排程範本與欄位說明',
    description: '挑選常用範本或自行輸入 Cron 運算式，並查看各欄位的說明。',
    keywords: ['Cron 運算式', 'Cron 產生器', 'crontab', '排程設定'],
  },
  presetsCaption: '常用範本',
  presets: {
    everyMinute: '每分鐘',
    everyHour: '每小時',
    midnight: '每天午夜',
    dailyAtNine: '每天 9:00',
    mondayAtNine: '每週一 9:00',
    firstOfMonth: '每月 1 日',
    weekdaysAtNine: '平日 9:00',
    everyFiveMinutes: '每 5 分鐘',
    everyThirtyMinutes: '每 30 分鐘',
    twiceDaily: '8:00 和 20:00',
  },
  expression: 'Cron 運算式',
  format: '格式：分 時 日 月 星期',
  explanation: '說明',
  invalid: 'Cron 運算式無效（需要 5 個欄位）',
  minute: {every: '每分鐘', step: '每 {step} 分鐘', at: '第 {minute} 分'},
  hour: {every: '每小時', list: '{hours} 點', step: '每 {step} 小時', at: '{hour}:00'},
} satisfies Texts;
