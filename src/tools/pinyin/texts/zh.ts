import type {Texts} from './en.ts';

export default {
  head: {
    title: '汉字转拼音 – 可选声调符号或数字声调',
    description: '把汉字转换为汉语拼音，可选声调符号、数字声调或不标声调。',
    keywords: ['汉字转拼音', '拼音转换', '汉语拼音', '拼音声调'],
  },
} satisfies Texts;
