import type {Texts} from './en.ts';

export default {
  head: {
    title: 'JWT 解碼器 – 標頭、承載資料與有效期限',
    description: '在裝置上解碼 JSON Web Token，查看標頭、承載資料及是否過期，但不會驗證簽章。',
    keywords: ['JWT 解碼', 'JWT 解析', 'JSON Web Token', 'JWT Payload'],
  },
  token: 'JWT 權杖',
  decode: '解碼 JWT',
  empty: '請貼上 JWT',
  invalid: 'JWT 格式無效',
  expired: '已過期',
  unexpired: '尚未過期',
  unverified: '簽章未經驗證。',
  header: '標頭',
  payload: '承載資料',
  signature: '簽章',
  privacy: '權杖只在裝置上解碼。此工具不會驗證簽章。',
} satisfies Texts;
