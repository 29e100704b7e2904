import type {Texts} from './en.ts';

export default {
  head: {
    title: '일회용 비밀 메시지 – 5분 안에 한 번만 열리는 링크',
    description:
      '텍스트를 암호화해 5분 안에 한 번만 열 수 있는 링크로 공유하세요. 받는 사람은 앱 없이 브라우저에서 확인합니다.',
    keywords: [
      '일회용 비밀',
      '일회용 메시지',
      '임시 텍스트 공유',
      '자동 삭제 메모',
      '읽으면 사라지는 메시지',
      '짧은 수령 코드',
    ],
  },
} satisfies Texts;
