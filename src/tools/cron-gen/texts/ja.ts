import type {Texts} from './en.ts';

export default {
  head: {
    title: 'cron式生成 – 意味を確認しながら作成',
    description: 'プリセットを選ぶか自分で入力してcron式を作り、各項目の内容を確認できます。',
    keywords: ['cron式', 'cron生成', 'crontab', 'cron書き方'],
  },
  presetsCaption: 'プリセット',
  presets: {
    everyMinute: '毎分',
    everyHour: '毎時',
    midnight: '毎日0時',
    dailyAtNine: '毎日9時',
    mondayAtNine: '毎週月曜9時',
    firstOfMonth: '毎月1日',
    weekdaysAtNine: '平日9時',
    everyFiveMinutes: '5分ごと',
    everyThirtyMinutes: '30分ごと',
    twiceDaily: '8時と20時',
  },
  expression: 'cron式',
  format: '形式：分 時 日 月 曜日',
  explanation: '説明',
  invalid: 'cron式が正しくありません（5つのフィールドが必要です）',
  minute: {every: '毎分', step: '{step}分ごと', at: '{minute}分'},
  hour: {every: '毎時', list: '{hours}時', step: '{step}時間ごと', at: '{hour}:00'},
} satisfies Texts;
