import type {Texts} from './en.ts';

export default {
  head: {
    title: 'Vok QR – 一度だけ開けるオフラインQRメッセージ',
    description: '指定した1台のデバイスで一度だけ開けるQRメッセージを、オフラインで送ります。',
    keywords: ['vok', 'オフラインメッセージ', 'ワンタイムQRコード', '受取用QRコード'],
  },
  name: 'Vok QR',
  restoring: '前回の続きを読み込み中…',
  choose: {
    heading: '送り方を選んでください',
    headingQrOnly: 'Vok QRメッセージを送る・受け取る',
    link: {
      title: 'リンクで送る',
      hint: 'インターネット接続が必要です。相手はアプリなしで、ブラウザから一度だけ読めます。',
    },
    send: {
      title: '特定のデバイスに送る',
      hint: 'オフラインで使えます。相手の受取用QRコードを読み取り、返信を暗号化します。',
    },
    receive: {
      title: 'このデバイスで受け取る',
      hint: '受取用QRコードを作成し、返信が届いたらここで開きます。',
    },
  },
  keyStore: {
    android: 'Receiving keys are protected by Android Keystore',
    secureEnclave: 'Receiving keys are protected by Secure Enclave hardware',
    keychain: "Receiving keys are protected by this device's Keychain",
    starting: 'セキュアストレージを準備中…',
    failed: 'セキュアストレージを準備できなかったため、現在は受け取れません。アプリを再起動してください。',
  },
  journey: {
    receive: 'メッセージを受け取る',
    send: 'メッセージを送る',
    step: '{label} ステップ {n} 3つ中',
    createLink: '一度だけ開けるリンクを作成',
  },
  reset: {
    button: 'やり直す',
    warning: 'やり直すと現在の鍵は破棄され、すでに渡した受取用QRコードは使えなくなります。',
    discard: '破棄してやり直す',
    keep: 'このまま続ける',
    failed: '現在の一度きりの鍵を安全に破棄できませんでした。もう一度お試しください。',
  },
  steps: {
    create: '受取用QRコードを作成',
    share: '受取用QRコードを送信者に渡す',
    open: '返信された秘密のメッセージを開く',
    inbox: '相手の受取用QRコードを読み込む',
    message: '秘密のメッセージを書く',
    result: 'メッセージ用QRコードを送り返す',
  },
  create: {
    heading: 'このデバイスで受け取る準備をします',
    hint: '受取用QRコードは24時間有効です。一度きりの秘密鍵はこのデバイスから出ることはなく、開封後に破棄されます。',
    button: '受取用QRコードを作成',
    busy: '作成中…',
  },
  share: {
    nextTitle: 'メッセージ用QRコードが届いたら',
    nextHint: '受取用QRコードを作り直さず、ここから開きます',
    nextButton: '読み込む',
    image: '一度きりの受取用QRコード',
    hint: 'この受取用QRコードを相手に送ってください。相手のメッセージの有効期限もこのコードと同じで、24時間が新たに始まるわけではありません。メッセージ用QRコードが届いたら、ここに戻ってください。',
  },
  open: {
    heading: '届いたメッセージ用QRコードを読み込みます',
    hint: '検証が済むとすぐに鍵が破棄され、メッセージが30秒間表示されます。',
    importLabel: '画像を選択するか、カメラで読み取ってください',
    imported: 'メッセージ用QRコードを読み込みました',
    importedHint: 'まだ開封していません。下のボタンをタップするまで、鍵は破棄されません。',
    announcement: 'Secret QR imported. The secret is ready to open.',
    button: '一度だけ読んで鍵を破棄',
    busy: '開封中…',
    importOther: '別のメッセージ用QRコードを読み込む',
  },
  opened: {
    heading: '開封しました。メッセージは30秒間表示されます。',
    timer: '非表示まで {n}s',
  },
  finished: {
    heading: 'このメッセージは終了しました',
    hint: 'メッセージは非表示になり、一度きりの鍵も破棄されたため、もう開けません。次のメッセージを受け取るには、受取用QRコードを新しく作成してください。',
    button: '新しいメッセージを受け取る',
  },
  notices: {
    notInForeground: 'アプリはフォアグランドにありません。メッセージが開かれていないです。',
    captureActive:
      'スクリーンキャプチャ、ミラーリング、またはAirPlayが実行中です。その操作を終了してください。キーはまだ有効です。',
    changedWhileOpening:
      'アプリの状態が開くとき変更されました。ワンタイムキーは焼却され、このメッセージは表示されません。',
    background: 'アプリがバックグラウンドに移動したため、メッセージは非表示になり、再表示できません。',
    captureStarted:
      'スクリーンキャプチャ、ミラーリング、またはAirPlayが検出されました。このメッセージは永久に非表示になります。',
    screenshot: 'iOSがスクリーンショットを検出した。メッセージは隠れましたが、スクリーンショット後に通知が届きます。',
    timeIsUp: 'ディスプレイウィンドウが終了しました。メッセージは永久に非表示になります',
  },
  inbox: {
    heading: '相手の受取用QRコードが必要です',
    hint: '自分で作成した受取用QRコードは、ここでは使われません。相手のコードを読み込んでください。',
    importLabel: '届いた画像を選択するか、相手の画面を直接読み取ってください',
  },
  message: {
    imported: '相手の受取用QRコードを読み込みました',
    importedHint: '暗号化の宛先を読み込んだだけです。相手はまだ何も読んでいません。',
    label: '秘密のメッセージ',
    placeholder: '一度だけ読んでほしい内容を入力…',
    counter: '{n} / {max} バイト',
    tooLong: ' · Shorten your message to continue',
    button: 'メッセージ用QRコードを作成',
    busy: '暗号化中…',
    importOther: '別の受取用QRコードを読み込む',
  },
  result: {
    image: '暗号化されたVok QRメッセージ',
    hint: 'このQRコードを相手に送り返してください。開けるのは、受取用QRコードを作成したデバイスだけです。',
  },
  shareQr: 'QRコードを共有',
  import: {
    photo: '写真から選択',
    reading: '読み取り中…',
    photoHint: '保存したQRコードの画像を使います',
    scan: 'QRコードをスキャン',
    scanHint: 'カメラを起動して読み取ります',
  },
  scanner: {
    name: 'QRコードスキャナー',
    preview: 'カメラのプレビュー',
    guidance: 'QRコード全体を枠内に収めてください',
    close: 'スキャンを終了',
  },
  details: {
    summary: '対応環境とセキュリティについて',
    beforeLink:
      'Webサイト、iOSアプリ、Androidアプリの間でやり取りできます。受け取る人が受取用QRコードを作成し、送る人がメッセージ用QRコードを返し、受け取る人がそれを開きます。',
    link: 'WebサイトでVok QRを開く',
    afterLink: '。ページの読み込みには接続が必要ですが、暗号化と復号はデバイス上で行われます。',
    screenshots:
      'iOSでは、スクリーンショットや画面収録が通知されると内容を隠します。Androidでは、保護されたウィンドウでスクリーンショットと安全でないディスプレイへの表示を防ぎます。Webサイトではスクリーンショットを防げません。また、別のデバイスによる画面の撮影は、どの環境でも防げません。',
  },
  errors: {
    INVALID_INBOX: '有効な受信用コードではありません',
    INBOX_EXPIRED: 'この受信用コードの有効期限が切れました',
    INVALID_MESSAGE_LENGTH: '900バイト以下のメッセージを入力してください',
    WRONG_INBOX:
      'このメッセージは別の受取用QRコードに送信されました。現在の受取用QRコードに届いたメッセージを読み込んでください。',
    INVALID_CAPSULE: '有効なVok QRメッセージではありません',
    CAPSULE_EXPIRED: 'このメッセージは期限切れです',
    KEY_DESTROYED: 'ワンタイムキーが消えているため、このメッセージは再開できません',
    DECRYPTION_FAILED: 'メッセージの検証に失敗しました。改ざんされた可能性があります',
    NATIVE_FAILURE: 'システムセキュリティモジュールは一時的に使用不可です',
    INVALID_IMAGE: 'QR画像の保存に失敗しました。再作成して再度試してください。',
    QR_NOT_FOUND: 'その画像にQRコードが見つかりませんでした',
    IMAGE_TOO_LARGE: '25 MB未満、4,000万画素未満のQRコード画像を選択',
    CAMERA_NOT_AVAILABLE: 'カメラが開けませんでした。カメラアクセスを許可するか、代わりにQR画像を選択してください。',
  },
  generalError: 'エラーが発生しました。QRコードを確認の上、再度試してください。',
} satisfies Texts;
