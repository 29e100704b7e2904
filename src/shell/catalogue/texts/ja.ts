/*
 * Provides the Japanese labels, descriptions and keywords for the tool catalogue as a single
 * constant object, looked up by category key or tool key. There is no logic and no fallback here:
 * a key that is absent simply reads as undefined, and it is the compile-time check against the
 * imported Texts type that guards the shape. The import is type-only, so the object is complete by
 * itself once the module has loaded. Rewording a text touches nothing else in the module, whereas
 * renaming a key changes what lookups find.
 */
import type {Texts} from './en.ts';

/**
 * Descriptions are full sentences in the polite style ending in 。, and new ones should match.
 * Names are set without spaces between Latin and Japanese characters, as in JSON整形, while
 * descriptions mostly put a space there, as in 'JSON を整形'; QRコード stays unspaced in both, so the
 * same term can differ between a name and its description. Anything comparing the two as raw text
 * has to allow for that. Wording carries limits too: 'image-compress' promises a size at or below
 * the chosen one (以下), not an exact match. Keep the simplified Chinese keywords, such as 汉字转拼音,
 * distinct from the Japanese 漢字 beside them.
 */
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
      description: 'JSON を整形・圧縮・検証し、CSV や YAML に変換します。',
    },
    'password-gen': {
      name: 'パスワード生成',
      description: '長さと文字の種類を指定して、強力なランダムパスワードを生成します。',
    },
    '2fa-authenticator': {
      name: '二要素認証ツール',
      description: 'Base32 のシークレットや otpauth URI から、TOTP コードをデバイス上で生成します。',
      keywords: ['2fa', 'TOTP', '認証アプリ', 'ワンタイムパスワード', 'otp'],
    },
    'vok-qr': {
      name: 'Vok QR',
      description: '指定した 1 台のデバイスで一度だけ開ける QR メッセージを、オフラインで送ります。',
      keywords: ['vok', 'オフラインメッセージ', 'ワンタイムQRコード', '受取用QRコード'],
    },
    'burn-after-reading': {
      name: '一度だけ読めるメッセージ',
      description: '5 分以内に Web で一度だけ開ける暗号化リンクで、テキストを共有します。',
      keywords: [
        'ワンタイムシークレット',
        'ワンタイムメッセージ',
        '一時的なテキスト共有',
        '自動で消えるメモ',
        '読んだら消えるメッセージ',
        '短い受け取りコード',
      ],
    },
    'uuid-gen': {
      name: 'UUID生成',
      description: 'UUID v4 を、標準・ハイフンなし・大文字の形式でまとめて生成します。',
    },
    base64: {
      name: 'Base64エンコード',
      description: '日本語などの Unicode テキストを Base64 でエンコード・デコードします。',
    },
    'color-convert': {
      name: 'カラーコード変換',
      description: 'HEX、RGB、HSL のカラーコードを変換し、色をその場で確認できます。',
    },
    'word-counter': {
      name: '文字数・単語数カウント',
      description: '文字数、単語数、文の数、段落数と、読了時間の目安を表示します。',
    },
    timestamp: {
      name: 'タイムスタンプ変換',
      description: 'Unix タイムスタンプと日時を、秒とミリ秒の両方で相互に変換します。',
    },
    'url-encode': {
      name: 'URLエンコード',
      description: 'URL の特殊文字をエンコード・デコードします。',
    },
    'html-escape': {
      name: 'HTMLエスケープ',
      description: 'HTML の特殊文字をエスケープし、元の文字にも戻せます。',
    },
    'text-diff': {
      name: 'テキスト差分',
      description: '2 つのテキストを比較し、追加と削除をハイライト表示します。',
    },
    'case-convert': {
      name: '大文字・小文字変換',
      description: 'camelCase、snake_case、kebab-case、PascalCase などに変換します。',
    },
    'cron-gen': {
      name: 'cron式生成',
      description: 'プリセットから cron 式を作り、各項目の内容を確認できます。',
    },
    'qr-code': {
      name: 'QRコード生成',
      description: 'テキストやURLからQRコードを生成し、PNGで保存します。',
    },
    'qr-reader': {
      name: 'QRコード読み取り',
      description: 'QRコードの画像を選び、テキストやリンクをデバイス上で読み取ります。',
      keywords: ['QRコードリーダー', 'QRデコーダー', 'QRコードをスキャン', 'QR画像を解析'],
    },
    'optical-transfer': {
      name: '光学ファイル転送',
      description: '次々に切り替わるQRコードで、2 台のデバイス間でファイルをオフライン転送します。',
      keywords: ['オフラインファイル転送', '動くQRコード', 'スマホ転送', 'Webファイル転送', 'ネットワーク不要の転送'],
    },
    'pdf-merge': {
      name: 'PDFを結合',
      description: '複数の PDF を並べ替えて、デバイス上で 1 つのファイルに結合します。',
      keywords: ['PDF結合', 'PDFをまとめる', 'PDF連結'],
    },
    'pdf-split': {
      name: 'PDFを分割',
      description: 'PDF を 1 ページずつ、または範囲ごとに分割し、ZIP で保存します。',
      keywords: ['PDF分割', 'PDFを分ける', 'PDFページ抽出'],
    },
    'image-privacy': {
      name: '写真の墨消しとコラージュ',
      description: '個人情報の墨消し、文字の透かしの追加、スクリーンショットの結合ができます。',
      keywords: ['黒塗り', 'プライバシー', 'マスキング', '透かし', 'つなぎ合わせ', 'コラージュ', 'スクショ'],
    },
    'id-card-a4': {
      name: '身分証をA4に配置',
      description: '身分証の両面をそろえ、用途の透かしを入れて、A4 用紙 1 枚に実寸で印刷できます。',
      keywords: ['身分証明書', '本人確認', 'A4', '表裏', 'コピー', 'PDF', '透かし'],
    },
    'image-to-pdf': {
      name: '画像をPDFに変換',
      description: 'JPG、PNG、WebP の画像を並べて、1 つの PDF に変換します。',
      keywords: ['画像をPDF化', 'JPGをPDFに', 'PNGをPDFに'],
    },
    'image-compress': {
      name: '画像圧縮',
      description: '写真を指定したファイルサイズ以下にするか、画質を選んで圧縮します。',
      keywords: ['写真圧縮', 'サイズ指定', '200 KB', '500 KB', '1 MB'],
    },
    'image-resize': {
      name: '画像のサイズ変更',
      description: '画像の幅と高さを変更でき、アスペクト比の固定や出力形式の選択もできます。',
      keywords: ['画像リサイズ', '画像サイズ変更', '画像の縮小'],
    },
    'image-crop': {
      name: '画像の切り抜き',
      description: 'ドラッグで画像を切り抜き、よく使うアスペクト比と出力形式を選べます。',
      keywords: ['画像トリミング', 'オンライン画像切り抜き', '写真トリミング'],
    },
    'markdown-preview': {
      name: 'Markdownプレビュー',
      description: 'Markdown を書きながら、HTML の表示をリアルタイムで確認できます。',
    },
    'hash-gen': {
      name: 'ハッシュ生成',
      description: 'テキストから SHA-1、SHA-256、SHA-384、SHA-512 のハッシュを生成します。',
    },
    'base-convert': {
      name: '基数変換',
      description: '数値を 2 進数、8 進数、10 進数、16 進数の間で変換します。',
    },
    'unit-converter': {
      name: '単位換算',
      description: '日常で使う単位や技術単位を換算し、電力、冷却、データセンターの容量を計算します。',
      keywords: ['単位変換', '計量単位の換算', 'kVA計算', '冷凍トン', 'PUE計算'],
    },
    'cn-convert': {
      name: '簡体字・繁体字変換',
      description: '中国語でよく使う漢字を、簡体字と繁体字の間で変換します。',
      keywords: ['中国語変換', '簡体字中国語', '繁体字中国語', '繁简转换'],
    },
    'rmb-convert': {
      name: '人民元の金額を漢数字に変換',
      description: '人民元の金額を、領収書や請求書に使う正式な漢数字で表記します。',
      keywords: ['人民元の大字', '元を漢数字に', 'CNY', '会計用の漢数字', '人民币大写'],
    },
    pinyin: {
      name: '中国語をピンインに変換',
      description: '漢字を、声調記号付き、声調番号付き、声調なしのピンインに変換します。',
      keywords: ['ピンイン変換', '漢字', '標準中国語', 'ローマ字表記', '汉字转拼音'],
    },
    relatives: {
      name: '中国語の親族呼称',
      description: '家族関係を順にたどって、その親族の中国語での呼び方を調べます。',
      keywords: ['家族関係の計算', '中国の親戚', '親戚の呼び方', '亲戚称呼'],
    },
    'jwt-decode': {
      name: 'JWTデコード',
      description: 'JWT をデコードし、ヘッダー、ペイロード、有効期限の状態を表示します。',
    },
    'sql-format': {
      name: 'SQL整形',
      description: 'SQL の種類とインデントを選んで、クエリを読みやすく整形します。',
    },
    'image-format': {
      name: '画像形式変換',
      description: '画像を PNG、JPEG、WebP の間ですばやく変換します。',
    },
    'regex-test': {
      name: '正規表現テスト',
      description: '正規表現をリアルタイムで試し、一致した部分をハイライト表示します。',
    },
    'json-to-ts': {
      name: 'JSONをTypeScriptに変換',
      description: 'JSON オブジェクトから TypeScript のインターフェースを自動生成します。',
    },
    'text-clean': {
      name: 'テキストの整形',
      description: '重複行の削除、行の並べ替え、余分な空白の除去でテキストを整えます。',
    },
    'unicode-convert': {
      name: 'Unicode変換',
      description: 'テキストと \\uXXXX 形式の Unicode を相互に変換します。',
    },
    'utf8-encode': {
      name: 'UTF-8エンコード',
      description: 'テキストと UTF-8 の 16 進バイト列を相互に変換します。',
    },
    'hex-encode': {
      name: '16進数エンコード',
      description: 'テキストを 16 進数に変換し、元のテキストにも戻せます。',
    },
    'escape-encode': {
      name: 'エスケープ変換',
      description: 'JavaScript の escape/unescape 方式で特殊文字を変換します。',
    },
    'js-formatter': {
      name: 'JS・HTML整形',
      description: 'JavaScript と HTML のコードをすばやく整形・圧縮します。',
    },
    'css-formatter': {
      name: 'CSS整形',
      description: 'CSS のコードを適切なインデントで整形し、圧縮もできます。',
    },
    'json-escape': {
      name: 'JSONエスケープ・圧縮',
      description: 'JSON 文字列のエスケープ、アンエスケープ、圧縮ができます。',
    },
    'morse-code': {
      name: 'モールス信号',
      description: 'テキストとモールス信号を相互に変換し、音で再生できます。',
    },
    'xml-json': {
      name: 'XML・JSON変換',
      description: 'XML と JSON を、属性も含めて相互に変換します。',
    },
  },
} satisfies Texts;
