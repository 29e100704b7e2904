/** Reads the QR code in one camera picture after another. Pixels and bytes change hands without being copied. */
import {prepareQrReader, type QrCorners, readQrSymbol} from '../lib/qr/reader.ts';
import {withSecondTry} from '../lib/qr/second-try.ts';

export type InitMessage = {type: 'init'; wasmUrl: string};
export type DecodeMessage = {type: 'decode'; id: number; buffer: ArrayBuffer; width: number; height: number};

export type ReadyMessage = {type: 'ready'};
export type InitErrorMessage = {type: 'error'};
export type DecodeResultMessage = {
  type: 'result';
  id: number;
  bytes?: Uint8Array<ArrayBuffer>;
  position?: QrCorners;
  decodeMs: number;
};
export type WorkerReply = ReadyMessage | InitErrorMessage | DecodeResultMessage;

const decodeOpticalQrFrame = withSecondTry(readQrSymbol);
let preparation: Promise<void> | undefined;

const reply = (message: WorkerReply, transfer: Transferable[] = []) => postMessage(message, {transfer});

function init({wasmUrl}: InitMessage) {
  preparation ??= prepareQrReader(wasmUrl);
  preparation.then(
    () => reply({type: 'ready'}),
    () => reply({type: 'error'}),
  );
}

async function read({buffer, width, height}: DecodeMessage) {
  if (!preparation) throw new Error('NOT_READY');
  await preparation;
  return decodeOpticalQrFrame({data: new Uint8ClampedArray(buffer), width, height});
}

/** Every request is answered, or its sender would wait for ever; one that failed is a picture without a code. */
async function decode(request: DecodeMessage) {
  const arrival = performance.now();
  const symbol = await read(request).catch(() => undefined);
  const decodeMs = performance.now() - arrival;
  reply({type: 'result', id: request.id, ...symbol, decodeMs}, symbol && [symbol.bytes.buffer]);
}

addEventListener('message', ({data}: MessageEvent<InitMessage | DecodeMessage>) =>
  data.type === 'init' ? init(data) : decode(data),
);
