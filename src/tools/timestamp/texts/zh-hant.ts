import type {Texts} from './en.ts';

export default {
  head: {
    title: '時間戳記轉換器 – Unix 時間與日期互轉',
    description: '將 Unix 時間戳記換算成日期與時間，也能反過來換算，單位可以是秒或毫秒。',
    keywords: ['時間戳記轉換', 'Unix 時間', 'timestamp 轉換', '時間戳記轉日期'],
  },
} satisfies Texts;
