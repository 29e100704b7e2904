import type {Texts} from './en.ts';

export default {
  categories: {
    writing: 'Scrittura',
    code: 'Strumenti di sviluppo',
    translate: 'Traduzione',
    utility: 'Utilità',
  },
  tools: {
    'json-formatter': {
      name: 'Formattatore JSON',
      description: 'Beautify, minify, validate JSON — convert to CSV or YAML',
    },
    'password-gen': {
      name: 'Generatore di password',
      description: 'Generate strong random passwords with custom length and character types',
    },
    '2fa-authenticator': {
      name: 'Autenticatore a due fattori',
      description: 'Generate TOTP codes on-device from a Base32 secret or otpauth URI',
      keywords: ['2fa', 'totp', 'authenticator', 'one-time password', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Send an offline QR message to one device and open it once',
      keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
    },
    'burn-after-reading': {
      name: 'Messaggio monouso',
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
      name: 'Generatore di UUID',
      description: 'Batch generate UUID v4 — standard, no-dash, or uppercase',
    },
    base64: {
      name: 'Codificatore Base64',
      description: 'Encode and decode Base64 strings — supports Unicode',
    },
    'color-convert': {
      name: 'Convertitore di colori',
      description: 'Convert between HEX, RGB, and HSL with live preview',
    },
    'word-counter': {
      name: 'Contatore di parole',
      description: 'Count words, characters, sentences, paragraphs, and reading time',
    },
    timestamp: {
      name: 'Convertitore di timestamp',
      description: 'Convert Unix timestamps to dates and back — seconds and milliseconds',
    },
    'url-encode': {
      name: 'Codificatore di URL',
      description: 'Encode and decode URLs — handle special characters safely',
    },
    'html-escape': {
      name: 'Escape HTML',
      description: 'Escape and unescape HTML entities — prevent XSS',
    },
    'text-diff': {
      name: 'Confronto testi',
      description: 'Compare two texts side by side — highlight additions and deletions',
    },
    'case-convert': {
      name: 'Conversione maiuscole/minuscole',
      description: 'Convert between camelCase, snake_case, kebab-case, PascalCase and more',
    },
    'cron-gen': {
      name: 'Generatore di espressioni cron',
      description: 'Build cron expressions with presets and human-readable explanations',
    },
    'qr-code': {
      name: 'Generatore di codici QR',
      description: 'Generate QR codes from text or URLs and save them as PNG',
    },
    'qr-reader': {
      name: 'Lettore di codici QR',
      description: 'Choose a QR image and decode its text or link on-device',
      keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
    },
    'optical-transfer': {
      name: 'Trasferimento ottico di file',
      description: 'Transfer files offline between the web and phones with a stream of QR codes',
      keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
    },
    'pdf-merge': {
      name: 'Unisci PDF',
      description: 'Reorder and combine multiple PDFs into one file on-device',
      keywords: ['merge PDF', 'combine PDFs', 'PDF merger'],
    },
    'pdf-split': {
      name: 'Dividi PDF',
      description: 'Split every page or extract page ranges and save them as a ZIP',
      keywords: ['split PDF', 'PDF splitter', 'extract PDF pages'],
    },
    'image-privacy': {
      name: 'Oscuramento e collage di foto',
      description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
      keywords: ['redact', 'privacy', 'mask', 'watermark', 'stitch', 'collage', 'screenshot'],
    },
    'id-card-a4': {
      name: 'Documento d’identità su A4',
      description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
      keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: 'Da immagine a PDF',
      description: 'Convert ordered JPG, PNG, or WebP images into one PDF',
      keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF'],
    },
    'image-compress': {
      name: 'Compressione immagini',
      description: 'Fit a photo to a file size limit or adjust quality for JPEG, PNG, and WebP',
      keywords: ['compress photo', 'target size', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: 'Ridimensiona immagine',
      description: 'Change image width and height with aspect ratio and format controls',
      keywords: ['resize image', 'change image size', 'image resizer'],
    },
    'image-crop': {
      name: 'Ritaglia immagine',
      description: 'Drag to crop an image with common aspect ratios and output formats',
      keywords: ['crop image', 'online image cropper', 'crop photo'],
    },
    'markdown-preview': {
      name: 'Anteprima Markdown',
      description: 'Write Markdown and preview rendered HTML in real time',
    },
    'hash-gen': {
      name: 'Generatore di hash',
      description: 'Generate SHA-1, SHA-256, SHA-384, SHA-512 hashes from text',
    },
    'base-convert': {
      name: 'Convertitore di basi numeriche',
      description: 'Convert numbers between binary, octal, decimal, and hexadecimal',
    },
    'unit-converter': {
      name: 'Convertitore di unità',
      description: 'Convert 234 units with 100 power, cooling, data center, and daily-life calculators',
      keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
    },
    'cn-convert': {
      name: 'Cinese semplificato e tradizionale',
      description: 'Convert common Chinese characters between Simplified and Traditional forms',
      keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
    },
    'rmb-convert': {
      name: 'Importi in yuan in caratteri cinesi',
      description: 'Write a yuan amount in formal Chinese numerals for receipts and invoices',
      keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
    },
    pinyin: {
      name: 'Dal cinese al pinyin',
      description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones',
      keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
    },
    relatives: {
      name: 'Termini di parentela in cinese',
      description: 'Build a family relationship to find the Chinese term for that relative',
      keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'Decodificatore JWT',
      description: 'Decode JWT tokens — view header, payload, and expiration status',
    },
    'sql-format': {
      name: 'Formattatore SQL',
      description: 'Format and beautify SQL queries with language and indent options',
    },
    'image-format': {
      name: 'Convertitore di formati immagine',
      description: 'Convert images between PNG, JPEG, and WebP formats instantly',
    },
    'regex-test': {
      name: 'Verifica di espressioni regolari',
      description: 'Test regular expressions with real-time matching and highlighting',
    },
    'json-to-ts': {
      name: 'Da JSON a TypeScript',
      description: 'Convert JSON objects to TypeScript interfaces automatically',
    },
    'text-clean': {
      name: 'Pulizia del testo',
      description: 'Remove duplicates, sort lines, trim whitespace, and clean up text',
    },
    'unicode-convert': {
      name: 'Convertitore Unicode',
      description: 'Convert text to \\uXXXX Unicode format and back',
    },
    'utf8-encode': {
      name: 'Codificatore UTF-8',
      description: 'Convert text to UTF-8 hex bytes and decode back',
    },
    'hex-encode': {
      name: 'Codificatore esadecimale',
      description: 'Convert text to hexadecimal and decode back',
    },
    'escape-encode': {
      name: 'Codificatore di sequenze di escape',
      description: 'JavaScript escape/unescape encoding — handle special characters',
    },
    'js-formatter': {
      name: 'Formattatore JS/HTML',
      description: 'Format and minify JavaScript and HTML code instantly',
    },
    'css-formatter': {
      name: 'Formattatore CSS',
      description: 'Beautify and minify CSS code with proper indentation',
    },
    'json-escape': {
      name: 'Escape e minimizzazione JSON',
      description: 'Escape, unescape, and minify JSON strings',
    },
    'morse-code': {
      name: 'Codice Morse',
      description: 'Convert text to Morse code and back — with audio playback',
    },
    'xml-json': {
      name: 'Convertitore XML-JSON',
      description: 'Convert between XML and JSON formats with attribute support',
    },
  },
} satisfies Texts;
