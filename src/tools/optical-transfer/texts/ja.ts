/*
 * Holds the Japanese wording for the QR code file transfer, as one object of plain strings for
 * both the sending and the receiving device. Slots in braces mark where run-time values go; their
 * names are part of the contract with the code that fills them and stay in English. The shape is
 * checked at compile time against Texts, which is imported as a type only and adds nothing to the
 * running program.
 */
import type {Texts} from './en.ts';

/**
 * Slots are found by name, so each sentence may put them where Japanese word order wants them:
 * scanning.remaining opens with {count}, and the background messages open with {surface}.
 * playing.frames with frame 3 and length 40 gives "3 / 40 フレーム". The quoted 「再開」 in paused is
 * playing.resume, and 「ファイルを受信」 in choice.introduction and errors.decoder is roles.receive.title,
 * so a new label has to be carried into those sentences too.
 */
export default {
  head: {
    title: '光学ファイル転送 – QRコードでファイルを送る',
    description:
      'ネットワークなしで、2台のデバイス間でファイルを送れます。片方の画面に次々と表示されるQRコードを、もう片方のカメラで読み取ります。',
    keywords: ['オフラインファイル転送', '動くQRコード', 'スマホ転送', 'Webファイル転送', 'ネットワーク不要の転送'],
  },
  roles: {
    send: {
      title: 'ファイルを送信',
      line: 'ファイルを連続するQRコードとして表示します。',
    },
    receive: {
      title: 'ファイルを受信',
      line: 'カメラを開き、送信側の画面を読み取り続けます。',
    },
  },
  offlineNotice: '画面に表示したQRコードと相手のカメラだけで転送できます。ネットワークやサーバーは不要です。',
  surface: 'The app',
  choice: {
    heading: '送信するファイルを選択',
    introduction:
      '小さなファイルに適しています。もう一方のデバイスで「ファイルを受信」を開き、この画面のQRコードにカメラを向けてください。',
    choose: 'ファイルを選択',
    preparing: 'QRコードを準備中…',
    preparingStatus: 'Preparing QR frames…',
    limit: '1つのファイルまでサポート {limit}',
    sample: 'サンプルファイルを送信',
    back: '送信・受信の選択に戻る',
  },
  playing: {
    heading: '受信側で読み取りを続けてください',
    changeFile: 'ファイルを変更',
    code: '高速で切り替わるファイル転送用QRコード',
    loop: '再生ラウンド {loop}',
    frames: '{frame} / {length} フレーム',
    firstFrame: '最初のフレームを準備中',
    progress: '現在の再生ラウンドの進行状況',
    pause: '一時停止',
    resume: '再開',
    end: '転送を終了',
    notice: '転送には画面とカメラだけを使います。受信が完了したら、送信側でQRコードの再生を手動で停止してください。',
  },
  sendStatus: {
    active: 'オフラインQR転送 · {fps} FPS',
    'background-paused':
      '{surface} がバックグラウンドに移ったため、QR転送を一時停止しました。戻ると自動的に再開します。',
    resumed: '{surface} に戻りました。QR転送を自動的に再開しました。',
  },
  paused: {
    title: '転送が一時停止',
    detail: '下の「再開」を選択してQRデータの転送を続行します',
    status: '転送は一時停止中で、フレームは送信されていません。続けるには「再開」を選択してください。',
  },
  stopped: {
    title: '送信が予期しないタイミングで中止',
    detail: '下のエラーを確認して、ファイルを選び直してください',
    status: '転送が予期せず停止しました。下のエラーの案内に従ってください。',
  },
  scanning: {
    heading: '送信側の画面にカメラを向けてください',
    introduction: '両方のデバイスでこの画面を開き、ロックしないでください。重複したフレームは進行に影響しません。',
    waiting: 'ファイル情報を待機中',
    startAnywhere: 'どこからでも開始できます',
    receiving: '受信中',
    blocks: '{received} / {total} データブロック · {percent}%',
    progress: 'ファイル受信の進行状況',
    notSeen: '検出されていません — 4つの隅を完全に内側に収め、焦点を待つこと。反射を避けましょう。',
    remainingUnknown: 'ファイルを認識すると、残りのブロック数が表示されます',
    remaining: '{count}データブロックが残っています · フレーム内にフルQRを保持してください',
    verifying: 'すべてのブロックをデコードしました · 整合性を検証中',
    camera: 'ファイルのQRコードを読み取るカメラ映像',
    cancel: '受信をキャンセル',
  },
  guidance: {
    searching: '4つのQRコーナーをすべてフレーム内に収めるようにしてください',
    'too-far': 'QRが小さすぎます — 近づき、フレームの大部分を埋めましょう',
    'too-close': 'QRコードがフレームを超えています — 後ろに移動してください',
    focus: '焦点外または反射あり — より安定して保持してください',
    aligned: 'QRコードはフレーム内に完全に収まっています — 静止してください',
  },
  rates: {
    label: '受信速度',
    valid: '有効 {value} fps',
    speed: '速度 {value} KB/s',
    camera: 'カメラ {value} FPS',
  },
  scanDetail: {
    active: 'オフライン光学受信 · サーバー接続なし',
    'background-paused':
      '{surface} がバックグラウンドに移ったため、読み取りを一時停止しました。戻ると自動的に再開します。',
    resumed: '{surface} に戻りました。読み取りを再開しました。',
  },
  complete: {
    heading: 'ファイルの検証が完了',
    save: 'ファイルを保存',
    share: 'ファイルを共有',
    another: '別のファイルを受信',
  },
  errors: {
    size: '空でないファイルを選択し、{limit}以下でなければなりません。',
    unreadable: 'ファイルが読み込めませんでした。別のファイルを選んでください。',
    frames: 'QRフレームの生成に失敗しました。ファイルを再選択してください。',
    camera: 'カメラが開けませんでした。システム設定でこのアプリがカメラを使用できるようにしてください。',
    decoder: '高速QRデコーダが読み込めませんでした。「ファイルを受信」を開き直してください。',
    integrity: 'ファイルがまだ検証を通過していません。 スキャンを続け、正しいフレームはそれを修復することができます。',
  },
} satisfies Texts;
