import type {Texts} from './en.ts';

export default {
  send: 'パソコンに送る',
  close: '結果に戻る',
  instruction:
    'パソコンで次のページを開きます {address}. 「カメラを開く」を選択し、パソコンにファイルの検証完了が表示されるまで下のコードを読み取ってください。',
  preparing: 'QRコードを準備中…',
  failed: 'コードを生成できませんでした。ファイル名を確認するか、ファイルを作成し直してください。',
  limit: '光学転送は空でない10 MB以下のファイルに対応しています。先にファイルを圧縮するかサイズを小さくしてください。',
  qr: 'ファイル転送用のアニメーションQRコード',
  pause: '再生を一時停止',
  resume: '再生を再開',
} satisfies Texts;
