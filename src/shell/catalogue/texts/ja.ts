import type {Texts} from './en.ts';

export default {
  categories: {
    writing: '文章作成',
    code: '開発ツール',
    translate: '翻訳',
    utility: 'ユーティリティ',
  },
  tools: {
    'json-formatter': {
      name: 'JSON整形',
      description: 'Beautify, minify, validate JSON — convert to CSV or YAML',
    },
    'password-gen': {
      name: 'パスワード生成',
      description: 'Generate strong random passwords with custom length and character types',
    },
    '2fa-authenticator': {
      name: '二要素認証ツール',
      description: 'Generate TOTP codes on-device from a Base32 secret or otpauth URI',
      keywords: ['2fa', 'totp', 'authenticator', 'one-time password', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Send an offline QR message to one device and open it once',
      keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
    },
    'burn-after-reading': {
      name: '一度だけ読めるメッセージ',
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
      name: 'UUID生成',
      description: 'Batch generate UUID v4 — standard, no-dash, or uppercase',
    },
    base64: {
      name: 'Base64エンコード',
      description: 'Encode and decode Base64 strings — supports Unicode',
    },
    'color-convert': {
      name: 'カラーコード変換',
      description: 'Convert between HEX, RGB, and HSL with live preview',
    },
    'word-counter': {
      name: '文字数・単語数カウント',
      description: 'Count words, characters, sentences, paragraphs, and reading time',
    },
    timestamp: {
      name: 'タイムスタンプ変換',
      description: 'Convert Unix timestamps to dates and back — seconds and milliseconds',
    },
    'url-encode': {
      name: 'URLエンコード',
      description: 'Encode and decode URLs — handle special characters safely',
    },
    'html-escape': {
      name: 'HTMLエスケープ',
      description: 'Escape and unescape HTML entities — prevent XSS',
    },
    'text-diff': {
      name: 'テキスト差分',
      description: 'Compare two texts side by side — highlight additions and deletions',
    },
    'case-convert': {
      name: '大文字・小文字変換',
      description: 'Convert between camelCase, snake_case, kebab-case, PascalCase and more',
    },
    'cron-gen': {
      name: 'cron式生成',
      description: 'Build cron expressions with presets and human-readable explanations',
    },
    'qr-code': {
      name: 'QRコード生成',
      description: 'Generate QR codes from text or URLs and save them as PNG',
    },
    'qr-reader': {
      name: 'QRコード読み取り',
      description: 'Choose a QR image and decode its text or link on-device',
      keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
    },
    'optical-transfer': {
      name: '光学ファイル転送',
      description: 'Transfer files offline between the web and phones with a stream of QR codes',
      keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
    },
    'pdf-merge': {
      name: 'PDFを結合',
      description: 'Reorder and combine multiple PDFs into one file on-device',
      keywords: ['merge PDF', 'combine PDFs', 'PDF merger'],
    },
    'pdf-split': {
      name: 'PDFを分割',
      description: 'Split every page or extract page ranges and save them as a ZIP',
      keywords: ['split PDF', 'PDF splitter', 'extract PDF pages'],
    },
    'image-privacy': {
      name: '写真の墨消しとコラージュ',
      description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
      keywords: ['redact', 'privacy', 'mask', 'watermark', 'stitch', 'collage', 'screenshot'],
    },
    'id-card-a4': {
      name: '身分証をA4に配置',
      description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
      keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: '画像をPDFに変換',
      description: 'Convert ordered JPG, PNG, or WebP images into one PDF',
      keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF'],
    },
    'image-compress': {
      name: '画像圧縮',
      description: 'Fit a photo to a file size limit or adjust quality for JPEG, PNG, and WebP',
      keywords: ['compress photo', 'target size', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '画像のサイズ変更',
      description: 'Change image width and height with aspect ratio and format controls',
      keywords: ['resize image', 'change image size', 'image resizer'],
    },
    'image-crop': {
      name: '画像の切り抜き',
      description: 'Drag to crop an image with common aspect ratios and output formats',
      keywords: ['crop image', 'online image cropper', 'crop photo'],
    },
    'markdown-preview': {
      name: 'Markdownプレビュー',
      description: 'Write Markdown and preview rendered HTML in real time',
    },
    'hash-gen': {
      name: 'ハッシュ生成',
      description: 'Generate SHA-1, SHA-256, SHA-384, SHA-512 hashes from text',
    },
    'base-convert': {
      name: '基数変換',
      description: 'Convert numbers between binary, octal, decimal, and hexadecimal',
    },
    'unit-converter': {
      name: '単位換算',
      description: 'Convert 234 units with 100 power, cooling, data center, and daily-life calculators',
      keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
    },
    'cn-convert': {
      name: '簡体字・繁体字変換',
      description: 'Convert common Chinese characters between Simplified and Traditional forms',
      keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
    },
    'rmb-convert': {
      name: '人民元の金額を漢数字に変換',
      description: 'Write a yuan amount in formal Chinese numerals for receipts and invoices',
      keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
    },
    pinyin: {
      name: '中国語をピンインに変換',
      description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones',
      keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
    },
    relatives: {
      name: '中国語の親族呼称',
      description: 'Build a family relationship to find the Chinese term for that relative',
      keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWTデコード',
      description: 'Decode JWT tokens — view header, payload, and expiration status',
    },
    'sql-format': {
      name: 'SQL整形',
      description: 'Format and beautify SQL queries with language and indent options',
    },
    'image-format': {
      name: '画像形式変換',
      description: 'Convert images between PNG, JPEG, and WebP formats instantly',
    },
    'regex-test': {
      name: '正規表現テスト',
      description: 'Test regular expressions with real-time matching and highlighting',
    },
    'json-to-ts': {
      name: 'JSONをTypeScriptに変換',
      description: 'Convert JSON objects to TypeScript interfaces automatically',
    },
    'text-clean': {
      name: 'テキストの整形',
      description: 'Remove duplicates, sort lines, trim whitespace, and clean up text',
    },
    'unicode-convert': {
      name: 'Unicode変換',
      description: 'Convert text to \\uXXXX Unicode format and back',
    },
    'utf8-encode': {
      name: 'UTF-8エンコード',
      description: 'Convert text to UTF-8 hex bytes and decode back',
    },
    'hex-encode': {
      name: '16進数エンコード',
      description: 'Convert text to hexadecimal and decode back',
    },
    'escape-encode': {
      name: 'エスケープ変換',
      description: 'JavaScript escape/unescape encoding — handle special characters',
    },
    'js-formatter': {
      name: 'JS・HTML整形',
      description: 'Format and minify JavaScript and HTML code instantly',
    },
    'css-formatter': {
      name: 'CSS整形',
      description: 'Beautify and minify CSS code with proper indentation',
    },
    'json-escape': {
      name: 'JSONエスケープ・圧縮',
      description: 'Escape, unescape, and minify JSON strings',
    },
    'morse-code': {
      name: 'モールス信号',
      description: 'Convert text to Morse code and back — with audio playback',
    },
    'xml-json': {
      name: 'XML・JSON変換',
      description: 'Convert between XML and JSON formats with attribute support',
    },
  },
} satisfies Texts;
