/*
 * Korean title, description and keywords of the A4 ID card tool, grouped under `head`.
 */
import type {Texts} from './en.ts';

export default {
  head: {
    title: '신분증 A4 배치 – 양면을 한 장에 실제 크기로',
    description:
      '신분증 앞뒷면 사진을 반듯하게 펴서 A4 한 장에 실제 크기로 배치하세요. 용도 워터마크도 넣을 수 있습니다.',
    keywords: ['주민등록증', '신원 확인', 'A4', '앞뒷면', '사본', 'PDF', '워터마크'],
  },
} satisfies Texts;
