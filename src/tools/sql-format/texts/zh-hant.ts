import type {Texts} from './en.ts';

export default {
  head: {
    title: 'SQL 格式化 – 讓查詢更好讀',
    description: '依照所用資料庫的語法與慣用的縮排方式，將 SQL 查詢排版整齊。',
    keywords: ['SQL 格式化', 'SQL 排版', 'SQL 美化', 'SQL 縮排'],
  },
  inputLabel: '輸入 SQL',
  placeholder: 'SELECT * FROM users WHERE id = 1 AND active = true ORDER BY created_at DESC;',
  dialect: '語言',
  indent: '縮排',
  indents: {2: '2個空格', 4: '4個空格'},
  keywords: '關鍵字',
  uppercaseKeywords: '將關鍵字轉為大寫',
  run: {format: '格式化 SQL', minify: '壓縮 SQL'},
  blankInput: '請輸入 SQL 語句',
  failurePrefix: '',
  unchanged: '無法安全移除空白字元。原始 SQL 顯示如下。',
  heading: 'SQL 結果',
} satisfies Texts;
