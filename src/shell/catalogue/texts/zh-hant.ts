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
      description: 'Beautify, minify, validate JSON — convert to CSV or YAML',
    },
    'password-gen': {
      name: '密碼產生器',
      description: 'Generate strong random passwords with custom length and character types',
    },
    '2fa-authenticator': {
      name: '雙重驗證器',
      description: 'Generate TOTP codes on-device from a Base32 secret or otpauth URI',
      keywords: ['2fa', 'totp', 'authenticator', 'one-time password', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Send an offline QR message to one device and open it once',
      keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
    },
    'burn-after-reading': {
      name: '一次性密訊',
      description: 'Create a one-time link online or pick up a message on the website',
      keywords: [
        'one time secret',
        'one-time message',
        'temporary text sharing',
        'self destructing note',
        'burn after reading',
        'short code',
      ],
    },
    'uuid-gen': {
      name: 'UUID 產生器',
      description: 'Batch generate UUID v4 — standard, no-dash, or uppercase',
    },
    base64: {
      name: 'Base64 編碼器',
      description: 'Encode and decode Base64 strings — supports Unicode',
    },
    'color-convert': {
      name: '色彩轉換器',
      description: 'Convert between HEX, RGB, and HSL with live preview',
    },
    'word-counter': {
      name: '字數統計',
      description: 'Count words, characters, sentences, paragraphs, and reading time',
    },
    timestamp: {
      name: '時間戳記轉換器',
      description: 'Convert Unix timestamps to dates and back — seconds and milliseconds',
    },
    'url-encode': {
      name: 'URL 編碼器',
      description: 'Encode and decode URLs — handle special characters safely',
    },
    'html-escape': {
      name: 'HTML 跳脫',
      description: 'Escape and unescape HTML entities — prevent XSS',
    },
    'text-diff': {
      name: '文字差異比對',
      description: 'Compare two texts side by side — highlight additions and deletions',
    },
    'case-convert': {
      name: '大小寫轉換',
      description: 'Convert between camelCase, snake_case, kebab-case, PascalCase and more',
    },
    'cron-gen': {
      name: 'Cron 運算式產生器',
      description: 'Build cron expressions with presets and human-readable explanations',
    },
    'qr-code': {
      name: 'QR 碼產生器',
      description: 'Generate QR codes from text or URLs and save them as PNG',
    },
    'qr-reader': {
      name: 'QR 碼讀取器',
      description: 'Choose a QR image and decode its text or link on-device',
      keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
    },
    'optical-transfer': {
      name: '光學檔案傳輸',
      description: 'Transfer files offline between the web and phones with a stream of QR codes',
      keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
    },
    'pdf-merge': {
      name: '合併 PDF',
      description: 'Reorder and combine multiple PDFs into one file on-device',
      keywords: ['merge PDF', 'combine PDFs', 'PDF merger'],
    },
    'pdf-split': {
      name: '分割 PDF',
      description: 'Split every page or extract page ranges and save them as a ZIP',
      keywords: ['split PDF', 'PDF splitter', 'extract PDF pages'],
    },
    'image-privacy': {
      name: '照片遮蔽與拼貼',
      description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
      keywords: ['redact', 'privacy', 'mask', 'watermark', 'stitch', 'collage', 'screenshot'],
    },
    'id-card-a4': {
      name: '證件雙面排版至 A4',
      description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
      keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: '圖片轉 PDF',
      description: 'Convert ordered JPG, PNG, or WebP images into one PDF',
      keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF'],
    },
    'image-compress': {
      name: '圖片壓縮',
      description: 'Fit a photo to a file size limit or adjust quality for JPEG, PNG, and WebP',
      keywords: ['compress photo', 'target size', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '調整圖片尺寸',
      description: 'Change image width and height with aspect ratio and format controls',
      keywords: ['resize image', 'change image size', 'image resizer'],
    },
    'image-crop': {
      name: '裁切圖片',
      description: 'Drag to crop an image with common aspect ratios and output formats',
      keywords: ['crop image', 'online image cropper', 'crop photo'],
    },
    'markdown-preview': {
      name: 'Markdown 預覽',
      description: 'Write Markdown and preview rendered HTML in real time',
    },
    'hash-gen': {
      name: '雜湊值產生器',
      description: 'Generate SHA-1, SHA-256, SHA-384, SHA-512 hashes from text',
    },
    'base-convert': {
      name: '進位制轉換器',
      description: 'Convert numbers between binary, octal, decimal, and hexadecimal',
    },
    'unit-converter': {
      name: '單位換算',
      description: 'Convert 234 units with 100 power, cooling, data center, and daily-life calculators',
      keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
    },
    'cn-convert': {
      name: '簡繁中文轉換',
      description: 'Convert common Chinese characters between Simplified and Traditional forms',
      keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
    },
    'rmb-convert': {
      name: '人民幣金額大寫',
      description: 'Write a yuan amount in formal Chinese numerals for receipts and invoices',
      keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
    },
    pinyin: {
      name: '中文轉拼音',
      description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones',
      keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
    },
    relatives: {
      name: '親屬稱謂',
      description: 'Build a family relationship to find the Chinese term for that relative',
      keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWT 解碼器',
      description: 'Decode JWT tokens — view header, payload, and expiration status',
    },
    'sql-format': {
      name: 'SQL 格式化',
      description: 'Format and beautify SQL queries with language and indent options',
    },
    'image-format': {
      name: '圖片格式轉換',
      description: 'Convert images between PNG, JPEG, and WebP formats instantly',
    },
    'regex-test': {
      name: '正規表示式測試',
      description: 'Test regular expressions with real-time matching and highlighting',
    },
    'json-to-ts': {
      name: 'JSON 轉 TypeScript',
      description: 'Convert JSON objects to TypeScript interfaces automatically',
    },
    'text-clean': {
      name: '文字清理',
      description: 'Remove duplicates, sort lines, trim whitespace, and clean up text',
    },
    'unicode-convert': {
      name: 'Unicode 轉換器',
      description: 'Convert text to \\uXXXX Unicode format and back',
    },
    'utf8-encode': {
      name: 'UTF-8 編碼器',
      description: 'Convert text to UTF-8 hex bytes and decode back',
    },
    'hex-encode': {
      name: '十六進位編碼器',
      description: 'Convert text to hexadecimal and decode back',
    },
    'escape-encode': {
      name: '跳脫字元編碼',
      description: 'JavaScript escape/unescape encoding — handle special characters',
    },
    'js-formatter': {
      name: 'JS／HTML 格式化',
      description: 'Format and minify JavaScript and HTML code instantly',
    },
    'css-formatter': {
      name: 'CSS 格式化',
      description: 'Beautify and minify CSS code with proper indentation',
    },
    'json-escape': {
      name: 'JSON 跳脫與壓縮',
      description: 'Escape, unescape, and minify JSON strings',
    },
    'morse-code': {
      name: '摩斯電碼',
      description: 'Convert text to Morse code and back — with audio playback',
    },
    'xml-json': {
      name: 'XML 與 JSON 互轉',
      description: 'Convert between XML and JSON formats with attribute support',
    },
  },
} satisfies Texts;
