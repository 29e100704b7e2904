import type {Texts} from './en.ts';

export default {
  categories: {
    writing: '寫作',
    code: '開發工具',
    translate: '翻譯',
    utility: '實用工具',
  },
  tools: {
    'json-formatter': {
      name: 'JSON 格式化',
      description: '美化、壓縮及驗證 JSON，也能轉成 CSV 或 YAML。',
    },
    'password-gen': {
      name: '密碼產生器',
      description: '自訂長度與字元種類，產生高強度的隨機密碼。',
    },
    '2fa-authenticator': {
      name: '雙重驗證器',
      description: '使用 Base32 金鑰或 otpauth URI，在裝置上產生 TOTP 驗證碼。',
      keywords: ['2fa', 'TOTP', '驗證器', '一次性密碼', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: '以 QR 碼離線傳送訊息給指定裝置，且只能開啟一次。',
      keywords: ['vok', '離線訊息', '一次性 QR Code', '收件 QR Code'],
    },
    'burn-after-reading': {
      name: '一次性密訊',
      description: '以加密連結分享文字，對方可在 5 分鐘內透過網頁取件，且只能開啟一次。',
      keywords: ['一次性秘密', '一次性訊息', '暫時分享文字', '自動銷毀的便條', '閱後即焚', '簡短取件碼'],
    },
    'uuid-gen': {
      name: 'UUID 產生器',
      description: '批次產生 UUID v4，可選擇標準、不含連字號或大寫格式。',
    },
    base64: {
      name: 'Base64 編碼器',
      description: '編碼或解碼 Base64 字串，支援 Unicode。',
    },
    'color-convert': {
      name: '色彩轉換器',
      description: '轉換 HEX、RGB 與 HSL 色碼，並即時預覽色彩。',
    },
    'word-counter': {
      name: '字數統計',
      description: '計算單字、字元、句子與段落數，並估計閱讀時間。',
    },
    timestamp: {
      name: '時間戳記轉換器',
      description: '在 Unix 時間戳記與日期之間互轉，支援秒與毫秒。',
    },
    'url-encode': {
      name: 'URL 編碼器',
      description: '編碼或解碼網址中的特殊字元。',
    },
    'html-escape': {
      name: 'HTML 跳脫',
      description: '將特殊字元跳脫為 HTML 實體，或還原成原本的字元。',
    },
    'text-diff': {
      name: '文字差異比對',
      description: '比對兩段文字，標示出新增與刪除的內容。',
    },
    'case-convert': {
      name: '大小寫轉換',
      description: '在 camelCase、snake_case、kebab-case、PascalCase 等格式間轉換。',
    },
    'cron-gen': {
      name: 'Cron 運算式產生器',
      description: '套用常用範本建立 Cron 運算式，並附上各欄位的說明。',
    },
    'qr-code': {
      name: 'QR 碼產生器',
      description: '將文字或網址製作成 QR 碼，並儲存為 PNG。',
    },
    'qr-reader': {
      name: 'QR 碼讀取器',
      description: '選擇 QR 碼圖片，在裝置上讀出其中的文字或連結。',
      keywords: ['QR Code 讀取器', 'QR Code 解碼器', '掃描 QR Code', '解碼 QR Code 圖片'],
    },
    'optical-transfer': {
      name: '光學檔案傳輸',
      description: '透過連續播放的 QR 碼，在兩部裝置之間離線傳輸檔案。',
      keywords: ['離線檔案傳輸', '動態 QR Code', '手機傳檔', '網頁檔案傳輸', '免網路傳輸'],
    },
    'pdf-merge': {
      name: '合併 PDF',
      description: '調整多份 PDF 的順序，在裝置上合併成一個檔案。',
      keywords: ['合併 PDF', '結合多份 PDF', 'PDF 合併工具'],
    },
    'pdf-split': {
      name: '分割 PDF',
      description: '逐頁分割或擷取指定的頁面範圍，並儲存為 ZIP 檔。',
      keywords: ['分割 PDF', 'PDF 分割工具', '擷取 PDF 頁面'],
    },
    'image-privacy': {
      name: '照片遮蔽與拼貼',
      description: '遮蔽私人資訊、加上文字浮水印，或將多張截圖拼成一張圖片。',
      keywords: ['塗黑', '隱私', '遮蔽', '浮水印', '拼接', '拼貼', '螢幕截圖'],
    },
    'id-card-a4': {
      name: '證件雙面排版至 A4',
      description: '對齊證件正反面並加上用途浮水印，以實際尺寸列印在一張 A4 紙上。',
      keywords: ['身分證', '身分證明', 'A4', '正反面', '影本', 'PDF', '浮水印'],
    },
    'image-to-pdf': {
      name: '圖片轉 PDF',
      description: '將 JPG、PNG 或 WebP 圖片依序轉成一份 PDF。',
      keywords: ['圖片轉 PDF', 'JPG 轉 PDF', 'PNG 轉 PDF'],
    },
    'image-compress': {
      name: '圖片壓縮',
      description: '將照片壓縮到指定的檔案大小，或自行選擇品質。',
      keywords: ['壓縮照片', '目標大小', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '調整圖片尺寸',
      description: '變更圖片的寬度與高度，可鎖定長寬比並選擇格式。',
      keywords: ['調整圖片尺寸', '變更圖片大小', '圖片縮放工具'],
    },
    'image-crop': {
      name: '裁切圖片',
      description: '拖曳即可裁切圖片，提供常用的長寬比與輸出格式。',
      keywords: ['裁切圖片', '線上圖片裁切工具', '裁切照片'],
    },
    'markdown-preview': {
      name: 'Markdown 預覽',
      description: '撰寫 Markdown，即時預覽轉成 HTML 後的樣子。',
    },
    'hash-gen': {
      name: '雜湊值產生器',
      description: '產生文字的 SHA-1、SHA-256、SHA-384 與 SHA-512 雜湊值。',
    },
    'base-convert': {
      name: '進位制轉換器',
      description: '在二進位、八進位、十進位與十六進位之間轉換數字。',
    },
    'unit-converter': {
      name: '單位換算',
      description: '換算日常與工程單位，並計算電力、冷卻及資料中心容量。',
      keywords: ['單位轉換器', '度量衡換算', 'kVA 計算器', '冷凍噸', 'PUE 計算器'],
    },
    'cn-convert': {
      name: '簡繁中文轉換',
      description: '將常用中文字在簡體與繁體之間互相轉換。',
      keywords: ['中文轉換器', '簡體中文', '繁體中文', '繁简转换'],
    },
    'rmb-convert': {
      name: '人民幣金額大寫',
      description: '將人民幣金額寫成收據與發票使用的中文大寫數字。',
      keywords: ['人民幣大寫', '金額國字大寫', 'CNY', '財務用數字', '人民币大写'],
    },
    pinyin: {
      name: '中文轉拼音',
      description: '將中文字轉成漢語拼音，聲調可用符號、數字標示或省略。',
      keywords: ['拼音轉換器', '漢字', '華語', '羅馬拼音', '汉字转拼音'],
    },
    relatives: {
      name: '親屬稱謂',
      description: '依序點選家族關係，查出該親屬的中文稱謂。',
      keywords: ['親屬關係計算器', '華人親戚', '家族稱謂', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWT 解碼器',
      description: '解碼 JWT，查看標頭、承載資料及是否過期。',
    },
    'sql-format': {
      name: 'SQL 格式化',
      description: '將 SQL 查詢格式化，可選擇 SQL 方言與縮排方式。',
    },
    'image-format': {
      name: '圖片格式轉換',
      description: '在 PNG、JPEG 與 WebP 之間快速轉換圖片格式。',
    },
    'regex-test': {
      name: '正規表示式測試',
      description: '測試正規表示式，即時比對並標示符合的內容。',
    },
    'json-to-ts': {
      name: 'JSON 轉 TypeScript',
      description: '將 JSON 物件自動轉成 TypeScript 介面。',
    },
    'text-clean': {
      name: '文字清理',
      description: '移除重複行、排序並去除前後空白，將文字整理乾淨。',
    },
    'unicode-convert': {
      name: 'Unicode 轉換器',
      description: '將文字轉成 \\uXXXX 的 Unicode 格式，或還原成文字。',
    },
    'utf8-encode': {
      name: 'UTF-8 編碼器',
      description: '將文字轉成 UTF-8 十六進位位元組，或解碼回文字。',
    },
    'hex-encode': {
      name: '十六進位編碼器',
      description: '將文字轉成十六進位，或解碼回文字。',
    },
    'escape-encode': {
      name: '跳脫字元編碼',
      description: '以 JavaScript 的 escape 與 unescape 編碼或解碼特殊字元。',
    },
    'js-formatter': {
      name: 'JS／HTML 格式化',
      description: '快速格式化或壓縮 JavaScript 與 HTML 程式碼。',
    },
    'css-formatter': {
      name: 'CSS 格式化',
      description: '以整齊的縮排美化 CSS 程式碼，或加以壓縮。',
    },
    'json-escape': {
      name: 'JSON 跳脫與壓縮',
      description: '跳脫、還原或壓縮 JSON 字串。',
    },
    'morse-code': {
      name: '摩斯電碼',
      description: '在文字與摩斯電碼之間互轉，還能播放聲音。',
    },
    'xml-json': {
      name: 'XML 與 JSON 互轉',
      description: '在 XML 與 JSON 格式之間互轉，並支援屬性。',
    },
  },
} satisfies Texts;
