import type {Texts} from './en.ts';

export default {
  head: {
    title: 'QRコード生成 – PNG画像で保存',
    description: 'URLやテキストからQRコードを作成し、PNG画像として保存できます。処理はデバイス上で完結します。',
    keywords: ['QRコード作成', 'QRコード生成', 'QRコードPNG', 'URLをQRコードに'],
  },
  workspace: 'QRコードモード',
  tabList: 'QRコードモードを選択',
  plain: {
    tab: '標準QR',
    hint: '標準の暗号化なしQRコード。その内容を読めるのは、QRコードをもっている誰かすべてです。',
    loading: '標準QRコードの読み込み中...',
  },
  vok: {
    tab: 'Vokで暗号化',
    hint: 'Vok QRメッセージは端末間で暗号化されています。受取用QRコードを作成したデバイスだけが、一度限り、QRメッセージを開くことができます。モードの切り替えはセンシティブなコンテンツを非表示にし、カメラの動作を停止します。',
    loading: 'Vok暗号化機能を読み込み中…',
  },
  form: {
    label: 'テキストまたはURL',
    size: 'サイズ',
    hint: '入力文字やサイズを変更すると、QRコードが自動的に更新されます。',
    failure: 'QRコードの生成に失敗しました。入力値を確認して再試行してください。',
    image: 'QRコード',
    save: 'QRコードを保存',
    share: 'QRコードを共有',
    copy: 'テキストのコピー',
  },
} satisfies Texts;
