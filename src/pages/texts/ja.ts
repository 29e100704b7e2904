import type {Texts} from './en.ts';

export default {
  home: {
    title: ['毎日のツールが、', 'すぐ使える。'],
    intro: '文字数のカウント、画像の圧縮、PDFの整理、コードの整形に。',
    offline: '主要機能はオフライン対応',
    local: 'デバイス上でファイル処理',
    tools: '種類のツール',
    messageTitle: '一度だけ読めるメッセージを送る',
    messageText: '一度だけ開けるリンクか、1台のデバイス専用のオフラインQRコードで。',
    transferTitle: '光学ファイル転送',
    transferText: '画面のQRコードをカメラで読み取って、ファイルを送ります。',
  },
  favorites: {
    title: 'お気に入り',
    intro: 'よく使うツールをこのデバイスに保存します。星をタップすると追加や削除ができます。',
  },
  settings: {
    title: '設定',
    intro: '主な機能はオフラインでも使えます。',
    language: '言語',
    network: 'ネットワーク',
    networkText: '一度だけ開けるリンクの作成には、インターネット接続が必要です',
    data: 'データ',
    dataText: 'ファイルの処理も、一度だけ読めるメッセージの暗号化も、このデバイス上で行います',
    keys: 'Vokの鍵',
    keysText: '受取用QRコードの鍵はこのデバイスが保護し、メッセージを開くと削除します',
    help: 'ヘルプと情報',
    website: 'Webサイトとオンラインツール',
    websiteText: 'ブラウザで開きます。インターネット接続が必要です',
    privacy: 'プライバシーについて',
    privacyText: 'デバイス上での処理、Vok QR、一度だけ開けるリンク',
    about: 'Quorvaneについて',
    aboutText: '基本方針とアップデート',
    version: 'バージョン {version} · 多言語オフライン版',
  },
  notFound: {
    title: 'ページが見つかりません',
    text: 'お探しのページは存在しません。',
    home: 'ホームに戻る',
  },
  messages: {
    title: '一度だけ読めるメッセージ',
    intro: '特定のデバイスにオフラインのQRメッセージを送るか、相手がWebで開けるリンクを作成します。',
    description: '1台のデバイスにオフラインのQRメッセージを送るか、相手がWebで一度だけ受け取れるリンクを作成します。',
  },
} satisfies Texts;
