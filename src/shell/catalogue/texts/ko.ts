import type {Texts} from './en.ts';

export default {
  categories: {
    writing: '글쓰기',
    code: '개발 도구',
    translate: '번역',
    utility: '유틸리티',
  },
  tools: {
    'json-formatter': {
      name: 'JSON 서식 지정',
      description: 'Beautify, minify, validate JSON — convert to CSV or YAML',
    },
    'password-gen': {
      name: '비밀번호 생성기',
      description: 'Generate strong random passwords with custom length and character types',
    },
    '2fa-authenticator': {
      name: '2단계 인증기',
      description: 'Generate TOTP codes on-device from a Base32 secret or otpauth URI',
      keywords: ['2fa', 'totp', 'authenticator', 'one-time password', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: 'Send an offline QR message to one device and open it once',
      keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
    },
    'burn-after-reading': {
      name: '일회용 비밀 메시지',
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
      name: 'UUID 생성기',
      description: 'Batch generate UUID v4 — standard, no-dash, or uppercase',
    },
    base64: {
      name: 'Base64 인코더',
      description: 'Encode and decode Base64 strings — supports Unicode',
    },
    'color-convert': {
      name: '색상 변환기',
      description: 'Convert between HEX, RGB, and HSL with live preview',
    },
    'word-counter': {
      name: '글자 및 단어 수 세기',
      description: 'Count words, characters, sentences, paragraphs, and reading time',
    },
    timestamp: {
      name: '타임스탬프 변환기',
      description: 'Convert Unix timestamps to dates and back — seconds and milliseconds',
    },
    'url-encode': {
      name: 'URL 인코더',
      description: 'Encode and decode URLs — handle special characters safely',
    },
    'html-escape': {
      name: 'HTML 이스케이프',
      description: 'Escape and unescape HTML entities — prevent XSS',
    },
    'text-diff': {
      name: '텍스트 비교',
      description: 'Compare two texts side by side — highlight additions and deletions',
    },
    'case-convert': {
      name: '대소문자 변환기',
      description: 'Convert between camelCase, snake_case, kebab-case, PascalCase and more',
    },
    'cron-gen': {
      name: 'Cron 표현식 생성기',
      description: 'Build cron expressions with presets and human-readable explanations',
    },
    'qr-code': {
      name: 'QR 코드 생성기',
      description: 'Generate QR codes from text or URLs and save them as PNG',
    },
    'qr-reader': {
      name: 'QR 코드 리더',
      description: 'Choose a QR image and decode its text or link on-device',
      keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
    },
    'optical-transfer': {
      name: '광학 파일 전송',
      description: 'Transfer files offline between the web and phones with a stream of QR codes',
      keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
    },
    'pdf-merge': {
      name: 'PDF 병합',
      description: 'Reorder and combine multiple PDFs into one file on-device',
      keywords: ['merge PDF', 'combine PDFs', 'PDF merger'],
    },
    'pdf-split': {
      name: 'PDF 분할',
      description: 'Split every page or extract page ranges and save them as a ZIP',
      keywords: ['split PDF', 'PDF splitter', 'extract PDF pages'],
    },
    'image-privacy': {
      name: '사진 가리기 및 콜라주',
      description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
      keywords: ['redact', 'privacy', 'mask', 'watermark', 'stitch', 'collage', 'screenshot'],
    },
    'id-card-a4': {
      name: '신분증 A4 배치',
      description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
      keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
    },
    'image-to-pdf': {
      name: '이미지를 PDF로 변환',
      description: 'Convert ordered JPG, PNG, or WebP images into one PDF',
      keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF'],
    },
    'image-compress': {
      name: '이미지 압축',
      description: 'Fit a photo to a file size limit or adjust quality for JPEG, PNG, and WebP',
      keywords: ['compress photo', 'target size', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '이미지 크기 조정',
      description: 'Change image width and height with aspect ratio and format controls',
      keywords: ['resize image', 'change image size', 'image resizer'],
    },
    'image-crop': {
      name: '이미지 자르기',
      description: 'Drag to crop an image with common aspect ratios and output formats',
      keywords: ['crop image', 'online image cropper', 'crop photo'],
    },
    'markdown-preview': {
      name: '마크다운 미리보기',
      description: 'Write Markdown and preview rendered HTML in real time',
    },
    'hash-gen': {
      name: '해시 생성기',
      description: 'Generate SHA-1, SHA-256, SHA-384, SHA-512 hashes from text',
    },
    'base-convert': {
      name: '진법 변환기',
      description: 'Convert numbers between binary, octal, decimal, and hexadecimal',
    },
    'unit-converter': {
      name: '단위 변환기',
      description: 'Convert 234 units with 100 power, cooling, data center, and daily-life calculators',
      keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
    },
    'cn-convert': {
      name: '중국어 간체·번체 변환',
      description: 'Convert common Chinese characters between Simplified and Traditional forms',
      keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
    },
    'rmb-convert': {
      name: '위안화 금액 한자 표기',
      description: 'Write a yuan amount in formal Chinese numerals for receipts and invoices',
      keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
    },
    pinyin: {
      name: '중국어 병음 변환',
      description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones',
      keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
    },
    relatives: {
      name: '중국어 친족 호칭',
      description: 'Build a family relationship to find the Chinese term for that relative',
      keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWT 디코더',
      description: 'Decode JWT tokens — view header, payload, and expiration status',
    },
    'sql-format': {
      name: 'SQL 서식 지정',
      description: 'Format and beautify SQL queries with language and indent options',
    },
    'image-format': {
      name: '이미지 형식 변환기',
      description: 'Convert images between PNG, JPEG, and WebP formats instantly',
    },
    'regex-test': {
      name: '정규식 테스터',
      description: 'Test regular expressions with real-time matching and highlighting',
    },
    'json-to-ts': {
      name: 'JSON을 TypeScript로 변환',
      description: 'Convert JSON objects to TypeScript interfaces automatically',
    },
    'text-clean': {
      name: '텍스트 정리',
      description: 'Remove duplicates, sort lines, trim whitespace, and clean up text',
    },
    'unicode-convert': {
      name: '유니코드 변환기',
      description: 'Convert text to \\uXXXX Unicode format and back',
    },
    'utf8-encode': {
      name: 'UTF-8 인코더',
      description: 'Convert text to UTF-8 hex bytes and decode back',
    },
    'hex-encode': {
      name: '16진수 인코더',
      description: 'Convert text to hexadecimal and decode back',
    },
    'escape-encode': {
      name: '이스케이프 인코더',
      description: 'JavaScript escape/unescape encoding — handle special characters',
    },
    'js-formatter': {
      name: 'JS/HTML 서식 지정',
      description: 'Format and minify JavaScript and HTML code instantly',
    },
    'css-formatter': {
      name: 'CSS 서식 지정',
      description: 'Beautify and minify CSS code with proper indentation',
    },
    'json-escape': {
      name: 'JSON 이스케이프 및 압축',
      description: 'Escape, unescape, and minify JSON strings',
    },
    'morse-code': {
      name: '모스 부호',
      description: 'Convert text to Morse code and back — with audio playback',
    },
    'xml-json': {
      name: 'XML-JSON 변환기',
      description: 'Convert between XML and JSON formats with attribute support',
    },
  },
} satisfies Texts;
