import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron 표현식 생성기 – 뜻을 확인하며 작성',
    description: '프리셋을 고르거나 직접 입력해 Cron 표현식을 만들고, 각 항목의 뜻을 알기 쉬운 설명으로 확인하세요.',
    keywords: ['Cron 표현식', '크론 표현식', 'crontab', '크론탭'],
  },
} satisfies Texts;
