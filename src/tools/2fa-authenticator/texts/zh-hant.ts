import type {Texts} from './en.ts';

export default {
  head: {
    title: '雙重驗證器 – 產生 TOTP 驗證碼',
    description: '輸入 Base32 金鑰或 otpauth URI，即可取得兩步驟驗證用的驗證碼，運算全部在裝置上完成。',
    keywords: ['雙重驗證', '兩步驟驗證', 'TOTP 產生器', '一次性密碼', 'otpauth'],
  },
  secret: {
    label: '在此貼上 2FA 金鑰',
    placeholder: '貼上金鑰或 otpauth URI',
    clear: '清除金鑰',
    show: '顯示金鑰',
    hide: '隱藏金鑰',
    help: '貼上 Base32 金鑰或完整的 otpauth URI，可包含空格、連字號和結尾的「=」。',
    uriHelp: '帳號、演算法、位數和更新週期會從 URI 讀取。',
  },
  paste: {
    label: '從剪貼簿貼上',
    failed: '無法讀取剪貼簿，請長按輸入欄位貼上。',
    empty: '剪貼簿中沒有文字',
  },
  privacy: '貼上金鑰即可取得驗證碼。金鑰只保留在此頁面的記憶體中，不會傳送或儲存，重新整理或離開頁面後就會清除。',
  settings: {
    heading: '手動設定',
    algorithm: '演算法',
    digits: '驗證碼位數',
    digitsChoice: '{digits} 位數',
    period: '更新週期',
    periodChoice: '{seconds} 秒',
  },
  code: {
    heading: '一次性驗證碼',
    awaited: '輸入金鑰後會立即顯示驗證碼',
    copy: '複製一次性驗證碼',
    copied: '已複製',
    refresh: '{seconds} 秒後更新',
    digits: '{digits} 位數',
  },
  errors: {
    SECRET_TOO_SHORT: '金鑰太短，請確認是否已完整複製。',
    INVALID_BASE32: '金鑰不是有效的 Base32，只能包含 A–Z 和 2–7。',
    INVALID_URI: 'otpauth URI 無效',
    TOTP_ONLY: '此工具只支援以時間為基礎的 TOTP，不支援 HOTP',
    UNSUPPORTED_ALGORITHM: 'URI 使用了不支援的演算法',
    UNSUPPORTED_DIGITS: 'URI 指定的驗證碼必須是 6 或 8 位數',
    INVALID_PERIOD: 'URI 的更新週期必須介於 15 到 120 秒之間',
    WEB_CRYPTO_UNAVAILABLE: '此瀏覽器無法安全地計算驗證碼',
  },
  unreadable: '無法讀取金鑰，請檢查輸入的內容。',
} satisfies Texts;
