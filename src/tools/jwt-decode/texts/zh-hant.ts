import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT 解碼器 – 標頭、承載資料與有效期限',
    description: '在裝置上解碼 JSON Web Token，查看標頭、承載資料及是否過期，但不會驗證簽章。',
    keywords: ['JWT 解碼', 'JWT 解析', 'JSON Web Token', 'JWT Payload'],
  },
} satisfies Texts;
