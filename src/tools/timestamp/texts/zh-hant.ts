import type {Texts} from './en.ts';

export default {
  head: {
    title: '時間戳記轉換器 – Unix 時間與日期互轉',
    description: '將 Unix 時間戳記換算成日期與時間，也能反過來換算，單位可以是秒或毫秒。',
    keywords: ['時間戳記轉換', 'Unix 時間', 'timestamp 轉換', '時間戳記轉日期'],
  },
  clock: {
    label: '當前 Unix 時間戳',
    waiting: '正在讀取本機時間',
  },
  toDate: {
    heading: '時間戳 → 日期',
    placeholder: '輸入時間戳（秒或毫秒）',
    localTime: '當地時間',
    failure: '無效的時間戳',
  },
  toTimestamp: {
    heading: '日期 → 時間戳',
    seconds: '秒',
    milliseconds: '毫秒',
    failure: '無效的日期格式，請使用 YYYY-MM-DD HH:mm:ss',
  },
  hint: '輸入後自動轉換',
} satisfies Texts;
