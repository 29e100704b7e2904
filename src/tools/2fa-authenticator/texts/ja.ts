import type {Texts} from './en.ts';

export default {
  head: {
    title: '二要素認証ツール – TOTPコードを生成',
    description:
      'Base32のシークレットやotpauth URIから、二要素認証に使うTOTPコードを生成します。計算はデバイス上で完結します。',
    keywords: ['二要素認証', '2段階認証', 'TOTP生成', 'ワンタイムパスワード', 'otpauth'],
  },
  secret: {
    label: '2FAキーをここに貼り付け',
    placeholder: 'キーまたはotpauth URI',
    clear: 'キーをクリア',
    show: 'キーを表示',
    hide: 'キーを隠す',
    help: 'Base32のキーまたはotpauth URI全体を貼り付けてください。スペース、ハイフン、末尾の「=」はそのままで構いません。',
    uriHelp: 'アカウント、アルゴリズム、桁数、更新間隔はURIから読み取ります。',
  },
  paste: {
    label: 'クリップボードから貼り付け',
    failed: 'クリップボードを読み取れませんでした。入力欄を長押しして貼り付けてください。',
    empty: 'クリップボードにテキストがありません',
  },
  privacy:
    'シークレットキーを貼り付けると、すぐにコードが表示されます。キーはこのページのメモリ内にのみ保持され、送信も保存もされません。再読み込みするかページを離れると消去されます。',
  settings: {
    heading: '手動設定',
    algorithm: 'アルゴリズム',
    digits: 'コードの桁数',
    digitsChoice: '{digits}桁',
    period: '更新間隔',
    periodChoice: '{seconds}秒',
  },
  code: {
    heading: 'ワンタイムコード',
    awaited: 'シークレットキーを入力すると、すぐにコードが表示されます',
    copy: 'ワンタイムコードをコピー',
    copied: 'コピー済み',
    refresh: 'あと{seconds}秒で更新',
    digits: '{digits}桁',
  },
  errors: {
    SECRET_TOO_SHORT: 'シークレットキーが短すぎます。最後までコピーされているか確認してください。',
    INVALID_BASE32: 'シークレットキーが正しいBase32ではありません。使える文字はA–Zと2–7です。',
    INVALID_URI: 'otpauth URIが正しくありません',
    TOTP_ONLY: 'このツールは時刻ベースのTOTP専用で、HOTPには対応していません',
    UNSUPPORTED_ALGORITHM: 'URIで指定されたアルゴリズムには対応していません',
    UNSUPPORTED_DIGITS: 'URIで指定できるコードは6桁または8桁です',
    INVALID_PERIOD: 'URIで指定できる更新間隔は15〜120秒です',
    WEB_CRYPTO_UNAVAILABLE: 'このブラウザではコードを安全に計算できません',
  },
  unreadable: 'シークレットキーを読み取れませんでした。入力内容を確認してください。',
} satisfies Texts;
