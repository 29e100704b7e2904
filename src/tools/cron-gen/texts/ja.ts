import type {Texts} from './en.ts';

export default {
  head: {
    title: 'cron式生成 – 意味を確認しながら作成',
    description: 'プリセットを選ぶか自分で入力してcron式を作り、各項目の意味をわかりやすい言葉で確認できます。',
    keywords: ['cron式', 'cron生成', 'crontab', 'cron書き方'],
  },
} satisfies Texts;
