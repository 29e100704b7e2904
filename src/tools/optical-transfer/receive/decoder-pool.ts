/**
 * The workers that read camera pictures. Each takes one picture at a time and nothing is queued: a picture that has to
 * wait is worth less than the next one. A worker that fails is replaced, but not for ever.
 */

import {clamp} from '../../../lib/clamp.ts';
import type {Pixels, QrCorners} from '../../../lib/qr/reader.ts';
import type {DecodeMessage, InitMessage, WorkerReply} from '../../../workers/optical-qr-worker.ts';

export type DecodedFrame = {frameId: number; bytes?: Uint8Array; position?: QrCorners; decodeMs: number};

type Slot = {
  worker: Worker;
  isReady: boolean;
  /** The picture that the worker is reading. */
  frameId?: number;
};

const STARTS_PER_WORKER = 2;

const createWorker = () =>
  new Worker(new URL('../../../workers/optical-qr-worker.ts', import.meta.url), {type: 'module'});

export class OpticalDecoderPool {
  /** The living workers in the order of their start; only the first `targetSize` get pictures. */
  private slots: Slot[] = [];
  private targetSize: number;
  private readonly maximumSize: number;
  private maxWorkerStarts: number;
  private startedWorkers = 0;
  private nextFrameId = 0;
  private errorReported = false;
  private destroyed = false;

  /** `onError` is called once, when no worker can be had. */
  constructor(
    targetSize: number,
    private readonly wasmUrl: string,
    private readonly onResult: (frame: DecodedFrame) => void,
    private readonly onError: () => void,
    maximumSize = targetSize,
  ) {
    this.targetSize = Math.max(1, Math.floor(targetSize));
    this.maximumSize = Math.max(this.targetSize, Math.floor(maximumSize));
    this.maxWorkerStarts = STARTS_PER_WORKER * this.targetSize;
    this.startNextWorker();
  }

  /** The next one starts when this one is ready, so that the first is not slowed down by the others' loading. */
  private startNextWorker() {
    if (this.destroyed || this.slots.length >= this.targetSize || this.startedWorkers >= this.maxWorkerStarts) return;
    this.startedWorkers++;
    let slot: Slot;
    try {
      slot = {worker: createWorker(), isReady: false};
    } catch {
      this.startNextWorker();
      this.reportIfUnavailable();
      return;
    }
    slot.worker.onmessage = ({data}) => this.handleReply(slot, data);
    slot.worker.onerror = () => this.handleWorkerFailure(slot);
    slot.worker.postMessage({type: 'init', wasmUrl: this.wasmUrl} satisfies InitMessage);
    this.slots.push(slot);
  }

  private handleReply(slot: Slot, reply: WorkerReply) {
    if (reply.type === 'ready') {
      slot.isReady = true;
      this.startNextWorker();
    } else if (reply.type === 'error') {
      this.handleWorkerFailure(slot);
    } else {
      slot.frameId = undefined;
      this.onResult({frameId: reply.id, bytes: reply.bytes, position: reply.position, decodeMs: reply.decodeMs});
    }
  }

  private handleWorkerFailure(slot: Slot) {
    endWorker(slot);
    this.slots = this.slots.filter((other) => other !== slot);
    this.startNextWorker();
    this.reportIfUnavailable();
    if (slot.frameId !== undefined) this.onResult({frameId: slot.frameId, decodeMs: 0});
  }

  private reportIfUnavailable() {
    if (this.errorReported || this.slots.length > 0 || this.startedWorkers < this.maxWorkerStarts) return;
    this.errorReported = true;
    this.onError();
  }

  private freeSlot() {
    return this.slots.slice(0, this.targetSize).find(({isReady, frameId}) => isReady && frameId === undefined);
  }

  /** Takes the picture's pixels away from the caller and tells its number; undefined when no worker is free. */
  submit({data: {buffer}, width, height}: Pixels) {
    const slot = this.freeSlot();
    if (!slot) return;
    const id = this.nextFrameId++;
    slot.frameId = id;
    slot.worker.postMessage({type: 'decode', id, buffer, width, height} satisfies DecodeMessage, [buffer]);
    return id;
  }

  /** Shrinking ends no worker: an idle one costs little, and is there at once when it is needed again. */
  resize(size: number) {
    const targetSize = clamp(Math.floor(size), 1, this.maximumSize);
    if (targetSize === this.targetSize) return;
    this.targetSize = targetSize;
    this.maxWorkerStarts = Math.max(this.maxWorkerStarts, STARTS_PER_WORKER * targetSize);
    this.startNextWorker();
  }

  canAcceptFrame() {
    return this.freeSlot() !== undefined;
  }

  destroy() {
    this.destroyed = true;
    this.slots.forEach(endWorker);
    this.slots = [];
  }
}

function endWorker({worker}: Slot) {
  worker.onmessage = null;
  worker.onerror = null;
  worker.terminate();
}
