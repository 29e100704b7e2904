import type {Texts} from './en.ts';

export default {
  head: {
    title: '親屬稱謂 – 查查親戚該怎麼稱呼',
    description: '從自己開始，依序點選家族關係，就能查到這位親戚的稱謂。',
    keywords: ['親屬稱謂', '親戚稱呼', '親戚稱謂計算機', '亲戚称呼'],
  },
} satisfies Texts;
