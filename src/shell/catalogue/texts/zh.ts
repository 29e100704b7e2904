import type {Texts} from './en.ts';

export default {
  categories: {
    writing: '写作工具',
    code: '代码工具',
    translate: '翻译工具',
    utility: '实用工具',
  },
  tools: {
    'json-formatter': {
      name: 'JSON 格式化',
      description: 'Beautify, minify, validate JSON — convert to CSV or YAML',
    },
    'cron-gen': {
      name: 'Cron 表达式生成器',
      description: 'Build cron expressions with presets and human-readable explanations',
    },
    'word-counter': {
      name: '字数统计',
      description: 'Count words, characters, sentences, paragraphs, and reading time',
    },
    base64: {
      name: 'Base64 编解码',
      description: 'Encode and decode Base64 strings — supports Unicode',
    },
    timestamp: {
      name: '时间戳转换',
      description: 'Convert Unix timestamps to dates and back — seconds and milliseconds',
    },
    'url-encode': {
      name: 'URL 编解码',
      description: 'Encode and decode URLs — handle special characters safely',
    },
    'color-convert': {
      name: '颜色转换',
      description: 'Convert between HEX, RGB, and HSL with live preview',
    },
    'password-gen': {
      name: '密码生成器',
      description: 'Generate strong random passwords with custom length and character types',
    },
    '2fa-authenticator': {
      name: '2FA 验证器',
      description: 'Generate TOTP codes on-device from a Base32 secret or otpauth URI',
      keywords: ['2fa', 'totp', 'authenticator', 'one-time password', 'otp'],
    },
    'vok-qr': {
      name: 'Vok密信',
      description: 'Send an offline QR message to one device and open it once',
      keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
    },
    'burn-after-reading': {
      name: '阅后即焚',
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
      name: 'UUID 生成器',
      description: 'Batch generate UUID v4 — standard, no-dash, or uppercase',
    },
    'html-escape': {
      name: 'HTML 转义',
      description: 'Escape and unescape HTML entities — prevent XSS',
    },
    'text-diff': {
      name: '文本对比',
      description: 'Compare two texts side by side — highlight additions and deletions',
    },
    'case-convert': {
      name: '大小写转换',
      description: 'Convert between camelCase, snake_case, kebab-case, PascalCase and more',
    },
    'qr-code': {
      name: '二维码生成器',
      description: 'Generate QR codes from text or URLs and save them as PNG',
    },
    'qr-reader': {
      name: '二维码识别器',
      description: 'Choose a QR image and decode its text or link on-device',
      keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
    },
    'optical-transfer': {
      name: '光传文件',
      description: 'Transfer files offline between the web and phones with a stream of QR codes',
      keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
    },
    'pdf-merge': {
      name: 'PDF 合并',
      description: 'Reorder and combine multiple PDFs into one file on-device',
      keywords: ['merge PDF', 'combine PDFs', 'PDF merger'],
    },
    'pdf-split': {
      name: 'PDF 拆分',
      description: 'Split every page or extract page ranges and save them as a ZIP',
      keywords: ['split PDF', 'PDF splitter', 'extract PDF pages'],
    },
    'image-privacy': {
      name: '图片遮挡与拼图',
      description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
      keywords: ['redact', 'privacy', 'mask', 'watermark', 'stitch', 'collage', 'screenshot'],
    },
    'id-card-a4': {
      name: '证件正反面排 A4',
      description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
      keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: '图片转 PDF',
      description: 'Convert ordered JPG, PNG, or WebP images into one PDF',
      keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF'],
    },
    'image-compress': {
      name: '图片压缩',
      description: 'Fit a photo to a file size limit or adjust quality for JPEG, PNG, and WebP',
      keywords: ['compress photo', 'target size', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '图片尺寸调整',
      description: 'Change image width and height with aspect ratio and format controls',
      keywords: ['resize image', 'change image size', 'image resizer'],
    },
    'image-crop': {
      name: '图片裁剪',
      description: 'Drag to crop an image with common aspect ratios and output formats',
      keywords: ['crop image', 'online image cropper', 'crop photo'],
    },
    'markdown-preview': {
      name: 'Markdown 预览',
      description: 'Write Markdown and preview rendered HTML in real time',
    },
    'hash-gen': {
      name: 'Hash 生成器',
      description: 'Generate SHA-1, SHA-256, SHA-384, SHA-512 hashes from text',
    },
    'base-convert': {
      name: '进制转换',
      description: 'Convert numbers between binary, octal, decimal, and hexadecimal',
    },
    'unit-converter': {
      name: '单位换算器',
      description: 'Convert 234 units with 100 power, cooling, data center, and daily-life calculators',
      keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
    },
    'jwt-decode': {
      name: 'JWT 解码器',
      description: 'Decode JWT tokens — view header, payload, and expiration status',
    },
    'cn-convert': {
      name: '繁简转换',
      description: 'Convert common Chinese characters between Simplified and Traditional forms',
      keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
    },
    'rmb-convert': {
      name: '人民币大写',
      description: 'Write a yuan amount in formal Chinese numerals for receipts and invoices',
      keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
    },
    'image-format': {
      name: '图片格式转换',
      description: 'Convert images between PNG, JPEG, and WebP formats instantly',
    },
    'regex-test': {
      name: '正则测试器',
      description: 'Test regular expressions with real-time matching and highlighting',
    },
    'json-to-ts': {
      name: 'JSON 转 TypeScript',
      description: 'Convert JSON objects to TypeScript interfaces automatically',
    },
    'text-clean': {
      name: '文本去重排序',
      description: 'Remove duplicates, sort lines, trim whitespace, and clean up text',
    },
    pinyin: {
      name: '汉字转拼音',
      description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones',
      keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
    },
    relatives: {
      name: '亲戚称呼计算器',
      description: 'Build a family relationship to find the Chinese term for that relative',
      keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
    },
    'unicode-convert': {
      name: 'Unicode 编解码',
      description: 'Convert text to \\uXXXX Unicode format and back',
    },
    'utf8-encode': {
      name: 'UTF-8 编解码',
      description: 'Convert text to UTF-8 hex bytes and decode back',
    },
    'hex-encode': {
      name: 'Hex 编解码',
      description: 'Convert text to hexadecimal and decode back',
    },
    'escape-encode': {
      name: 'Escape 编解码',
      description: 'JavaScript escape/unescape encoding — handle special characters',
    },
    'js-formatter': {
      name: 'JS/HTML 格式化',
      description: 'Format and minify JavaScript and HTML code instantly',
    },
    'css-formatter': {
      name: 'CSS 格式化',
      description: 'Beautify and minify CSS code with proper indentation',
    },
    'sql-format': {
      name: 'SQL 格式化',
      description: 'Format and beautify SQL queries with language and indent options',
    },
    'json-escape': {
      name: 'JSON 压缩/转义',
      description: 'Escape, unescape, and minify JSON strings',
    },
    'morse-code': {
      name: '摩斯密码',
      description: 'Convert text to Morse code and back — with audio playback',
    },
    'xml-json': {
      name: 'XML-JSON 互转',
      description: 'Convert between XML and JSON formats with attribute support',
    },
  },
} satisfies Texts;
