import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok密信 – 只能拆封一次的离线二维码消息',
    description: '无需联网，用二维码给指定设备发送加密消息，对方只能拆封一次。',
    keywords: ['Vok密信', '离线消息', '一次性二维码', '收件二维码'],
  },
} satisfies Texts;
