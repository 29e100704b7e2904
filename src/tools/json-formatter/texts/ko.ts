import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JSON 서식 지정 – 정리, 압축, 검증',
    description:
      'JSON을 보기 좋게 정리하고 압축하고 검증하세요. CSV나 YAML로도 변환할 수 있습니다. 모든 처리는 기기에서 이루어집니다.',
    keywords: ['JSON 포맷터', 'JSON 정렬', 'JSON 검증', 'JSON CSV 변환', 'JSON YAML 변환'],
  },
} satisfies Texts;
