/** Reads the text of a picture's QR code. Each request brings the port that it is answered on. */
import {findQrSymbols, type Pixels, prepareQrReader} from '../lib/qr/reader.ts';
import {qrReaderWasmUrl} from '../lib/qr/reader-wasm.ts';

export type QrTextAnswer = {kind: 'read'; text: string | undefined} | {kind: 'failed'};

const isPrepared = prepareQrReader(qrReaderWasmUrl()).then(
  () => true,
  () => false,
);

async function answer(image: Pixels): Promise<QrTextAnswer> {
  if (!(await isPrepared)) return {kind: 'failed'};
  return findQrSymbols(image, 1).then(
    ([symbol]) => ({kind: 'read', text: symbol?.text}),
    () => ({kind: 'failed'}),
  );
}

addEventListener('message', async ({data, ports}: MessageEvent<Pixels>) => ports[0]!.postMessage(await answer(data)));
