/**
 * What the tools are called and what they do. The order of the tools is the order in which this language lists them;
 * `keywords` are found by the search and shown nowhere.
 */

export type Texts = {
  /**
   * The category keys are spelled out here, so this union is the place to extend when a category
   * is added. Each file checked with `satisfies Texts` then fails until it has a label for the new
   * key, and `categories` in the catalogue fails until it has an icon. Only the keys matter in a
   * text file: the catalogue reads the labels one by one and sets the display order itself.
   */
  categories: Record<'writing' | 'code' | 'translate' | 'utility', string>;
  /**
   * The required slugs are taken from the English `tools` object, which makes that object the
   * master list for the other languages. Adding a slug there makes each translation that lacks it
   * fail type checking, and removing one makes the leftover translation an unknown key. `name` and
   * `description` are required, while `keywords` may be left out, so code that searches them must
   * expect `undefined`. A translation may have keywords where English has none, and the number of
   * keywords may differ.
   */
  tools: Record<keyof typeof tools, {name: string; description: string; keywords?: readonly string[]}>;
};

/**
 * This is a separate constant, not part of the default export, so that `Texts` can take its keys
 * through `typeof tools`. It carries no type annotation: declaring it as `Texts['tools']` would
 * make its type depend on itself. To add a tool, start here, then add the slug to the translations
 * and to `fixed` in the catalogue. Position matters, since the key order becomes the list order in
 * an English build. Slugs with a hyphen or a leading digit need quotes; `base64` and `pinyin` do
 * not. The counts in the `unit-converter` description, 234 and 100, are plain text and must be
 * updated by hand.
 */
const tools = {
  'json-formatter': {
    name: 'JSON Formatter',
    description: 'Beautify, minify, validate JSON — convert to CSV or YAML',
  },
  'password-gen': {
    name: 'Password Generator',
    description: 'Generate strong random passwords with custom length and character types',
  },
  '2fa-authenticator': {
    name: '2FA Authenticator',
    description: 'Generate TOTP codes on-device from a Base32 secret or otpauth URI',
    keywords: ['2fa', 'totp', 'authenticator', 'one-time password', 'otp'],
  },
  'vok-qr': {
    name: 'Vok QR',
    description: 'Send an offline QR message to one device and open it once',
    keywords: ['vok', 'offline message', 'one-time QR', 'inbox QR'],
  },
  'burn-after-reading': {
    name: 'One-Time Secret',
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
    name: 'UUID Generator',
    description: 'Batch generate UUID v4 — standard, no-dash, or uppercase',
  },
  base64: {
    name: 'Base64 Encoder',
    description: 'Encode and decode Base64 strings — supports Unicode',
  },
  'color-convert': {
    name: 'Color Converter',
    description: 'Convert between HEX, RGB, and HSL with live preview',
  },
  'word-counter': {
    name: 'Word Counter',
    description: 'Count words, characters, sentences, paragraphs, and reading time',
  },
  timestamp: {
    name: 'Timestamp Converter',
    description: 'Convert Unix timestamps to dates and back — seconds and milliseconds',
  },
  'url-encode': {
    name: 'URL Encoder',
    description: 'Encode and decode URLs — handle special characters safely',
  },
  'html-escape': {
    name: 'HTML Escape',
    description: 'Escape and unescape HTML entities — prevent XSS',
  },
  'text-diff': {
    name: 'Text Diff',
    description: 'Compare two texts side by side — highlight additions and deletions',
  },
  'case-convert': {
    name: 'Case Converter',
    description: 'Convert between camelCase, snake_case, kebab-case, PascalCase and more',
  },
  'cron-gen': {
    name: 'Cron Generator',
    description: 'Build cron expressions with presets and human-readable explanations',
  },
  'qr-code': {
    name: 'QR Code Generator',
    description: 'Generate QR codes from text or URLs and save them as PNG',
  },
  'qr-reader': {
    name: 'QR Code Reader',
    description: 'Choose a QR image and decode its text or link on-device',
    keywords: ['QR code reader', 'QR decoder', 'scan QR code', 'decode QR image'],
  },
  'optical-transfer': {
    name: 'Optical File Transfer',
    description: 'Transfer files offline between the web and phones with a stream of QR codes',
    keywords: ['offline file transfer', 'animated QR', 'phone transfer', 'web file transfer', 'no network transfer'],
  },
  'pdf-merge': {
    name: 'Merge PDF',
    description: 'Reorder and combine multiple PDFs into one file on-device',
    keywords: ['merge PDF', 'combine PDFs', 'PDF merger'],
  },
  'pdf-split': {
    name: 'Split PDF',
    description: 'Split every page or extract page ranges and save them as a ZIP',
    keywords: ['split PDF', 'PDF splitter', 'extract PDF pages'],
  },
  'image-privacy': {
    name: 'Photo Redaction & Collage',
    description: 'Cover private details, add a text watermark or stitch screenshots into one image.',
    keywords: ['redact', 'privacy', 'mask', 'watermark', 'stitch', 'collage', 'screenshot'],
  },
  'id-card-a4': {
    name: 'ID Card on A4',
    description: 'Align both sides of a card, add a purpose watermark, and print at actual size on one A4 page.',
    keywords: ['ID card', 'identity', 'A4', 'front and back', 'photocopy', 'PDF', 'watermark'],
  },
  'image-to-pdf': {
    name: 'Image to PDF',
    description: 'Convert ordered JPG, PNG, or WebP images into one PDF',
    keywords: ['image to PDF', 'JPG to PDF', 'PNG to PDF'],
  },
  'image-compress': {
    name: 'Image Compressor',
    description: 'Fit a photo to a file size limit or adjust quality for JPEG, PNG, and WebP',
    keywords: ['compress photo', 'target size', '200 KB', '500 KB', '1 MB'],
  },
  'image-resize': {
    name: 'Resize Image',
    description: 'Change image width and height with aspect ratio and format controls',
    keywords: ['resize image', 'change image size', 'image resizer'],
  },
  'image-crop': {
    name: 'Crop Image',
    description: 'Drag to crop an image with common aspect ratios and output formats',
    keywords: ['crop image', 'online image cropper', 'crop photo'],
  },
  'markdown-preview': {
    name: 'Markdown Preview',
    description: 'Write Markdown and preview rendered HTML in real time',
  },
  'hash-gen': {
    name: 'Hash Generator',
    description: 'Generate SHA-1, SHA-256, SHA-384, SHA-512 hashes from text',
  },
  'base-convert': {
    name: 'Number Base Converter',
    description: 'Convert numbers between binary, octal, decimal, and hexadecimal',
  },
  'unit-converter': {
    name: 'Unit Converter',
    description: 'Convert 234 units with 100 power, cooling, data center, and daily-life calculators',
    keywords: ['unit converter', 'measurement converter', 'kVA calculator', 'refrigeration ton', 'PUE calculator'],
  },
  'cn-convert': {
    name: 'Simplified and Traditional Chinese',
    description: 'Convert common Chinese characters between Simplified and Traditional forms',
    keywords: ['Chinese converter', 'simplified Chinese', 'traditional Chinese', '繁简转换'],
  },
  'rmb-convert': {
    name: 'RMB Amount in Chinese',
    description: 'Write a yuan amount in formal Chinese numerals for receipts and invoices',
    keywords: ['RMB uppercase', 'yuan in words', 'CNY', 'financial numerals', '人民币大写'],
  },
  pinyin: {
    name: 'Chinese to Pinyin',
    description: 'Convert Chinese characters to Pinyin with tone marks, tone numbers, or no tones',
    keywords: ['pinyin converter', 'Hanzi', 'Mandarin', 'romanization', '汉字转拼音'],
  },
  relatives: {
    name: 'Chinese Kinship Terms',
    description: 'Build a family relationship to find the Chinese term for that relative',
    keywords: ['family relationship calculator', 'Chinese relatives', 'family titles', '亲戚称呼'],
  },
  'jwt-decode': {
    name: 'JWT Decoder',
    description: 'Decode JWT tokens — view header, payload, and expiration status',
  },
  'sql-format': {
    name: 'SQL Formatter',
    description: 'Format and beautify SQL queries with language and indent options',
  },
  'image-format': {
    name: 'Image Format Converter',
    description: 'Convert images between PNG, JPEG, and WebP formats instantly',
  },
  'regex-test': {
    name: 'Regex Tester',
    description: 'Test regular expressions with real-time matching and highlighting',
  },
  'json-to-ts': {
    name: 'JSON to TypeScript',
    description: 'Convert JSON objects to TypeScript interfaces automatically',
  },
  'text-clean': {
    name: 'Text Cleaner',
    description: 'Remove duplicates, sort lines, trim whitespace, and clean up text',
  },
  'unicode-convert': {
    name: 'Unicode Converter',
    description: 'Convert text to \\uXXXX Unicode format and back',
  },
  'utf8-encode': {
    name: 'UTF-8 Encoder',
    description: 'Convert text to UTF-8 hex bytes and decode back',
  },
  'hex-encode': {
    name: 'Hex Encoder',
    description: 'Convert text to hexadecimal and decode back',
  },
  'escape-encode': {
    name: 'Escape Encoder',
    description: 'JavaScript escape/unescape encoding — handle special characters',
  },
  'js-formatter': {
    name: 'JS/HTML Formatter',
    description: 'Format and minify JavaScript and HTML code instantly',
  },
  'css-formatter': {
    name: 'CSS Formatter',
    description: 'Beautify and minify CSS code with proper indentation',
  },
  'json-escape': {
    name: 'JSON Escape/Minify',
    description: 'Escape, unescape, and minify JSON strings',
  },
  'morse-code': {
    name: 'Morse Code',
    description: 'Convert text to Morse code and back — with audio playback',
  },
  'xml-json': {
    name: 'XML-JSON Converter',
    description: 'Convert between XML and JSON formats with attribute support',
  },
};

/**
 * The keys of `tools` match `Texts` by construction, since the type is derived from them. What the
 * check adds here is that all four categories have a label and that each tool has a `name` and a
 * `description` of the right type. `satisfies` leaves the inferred type as it is, so `keyof typeof
 * texts.tools` in the catalogue still yields the exact slugs and not just `string`.
 */
export default {
  categories: {writing: 'Writing', code: 'Dev Tools', translate: 'Translation', utility: 'Utilities'},
  tools,
} satisfies Texts;
