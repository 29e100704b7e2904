import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Cron 표현식 생성기 – 뜻을 확인하며 작성',
    description: '프리셋을 고르거나 직접 입력해 Cron 표현식을 만들고, 각 항목의 내용을 확인하세요.',
    keywords: ['Cron 표현식', '크론 표현식', 'crontab', '크론탭'],
  },
  presetsCaption: '프리셋',
  presets: {
    everyMinute: '매분',
    everyHour: '매시간',
    midnight: '매일 자정',
    dailyAtNine: '매일 오전 9시',
    mondayAtNine: '월요일 오전 9시',
    firstOfMonth: '매월 1일',
    weekdaysAtNine: '평일 오전 9시',
    everyFiveMinutes: '5분마다',
    everyThirtyMinutes: '30분마다',
    twiceDaily: '오전 8시와 오후 8시',
  },
  expression: 'Cron 표현식',
  format: '형식: 분 시 일 월 요일',
  explanation: '설명',
  invalid: '잘못된 Cron 표현식(필드 5개 필요)',
  minute: {every: '매분', step: '{step}분마다', at: '{minute}분'},
  hour: {every: '매시간', list: '{hours}시', step: '{step}시간마다', at: '{hour}:00'},
} satisfies Texts;
