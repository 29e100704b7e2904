/*
 * Drives the pool with fake workers that decode nothing: each test answers for them through
 * `reply` or `onerror`, and so decides the order of loading, results and failures. `startPool` has
 * to replace the global Worker before it builds the pool, whose constructor starts the first
 * worker at once. `fill` submits until no worker is free and tells which picture numbers each
 * worker has been given so far.
 */
import {afterEach, expect, test, vi} from 'vitest';
import type {WorkerReply} from '../../../workers/optical-qr-worker.ts';
import {OpticalDecoderPool} from './decoder-pool.ts';

afterEach(() => void vi.unstubAllGlobals());

const picture = () => ({data: new Uint8ClampedArray(4), width: 1, height: 1});

function startPool(size: number, {canCreate = true} = {}) {
  const workers: FakeWorker[] = [];
  class FakeWorker {
    onmessage?: (event: {data: WorkerReply}) => void;
    onerror?: () => void;
    frames: number[] = [];
    terminate = vi.fn();
    constructor() {
      // Listed before the throw, so that refused starts are counted too.
      workers.push(this);
      if (!canCreate) throw new Error('refused');
    }
    /**
     * The init message has no id and is left out; only pictures are noted.
     */
    postMessage = ({id}: {id?: number}) => id !== undefined && this.frames.push(id);
    reply = (data: WorkerReply) => this.onmessage?.({data});
  }
  vi.stubGlobal('Worker', FakeWorker);
  const [onResult, onError] = [vi.fn(), vi.fn()];
  const pool = new OpticalDecoderPool(size, 'reader.wasm', onResult, onError, 4);
  const readyAll = () => {
    // Each "ready" makes the pool start the next worker, which joins `workers` while this loop
    // runs and is reached by it too. One call therefore readies the whole chain.
    for (const worker of workers) worker.reply({type: 'ready'});
  };
  const fill = () => {
    while (pool.canAcceptFrame()) pool.submit(picture());
    return workers.map(({frames}) => frames);
  };
  return {pool, workers, onResult, onError, readyAll, fill};
}

test('workers start one after another and read one picture at a time', () => {
  // A size of 2.7 is floored to two workers, and the second isn't started before the first is
  // ready.
  const {pool, workers, onResult, readyAll, fill} = startPool(2.7);
  expect(fill()).toEqual([[]]);
  readyAll();
  expect(fill()).toEqual([[0], [1]]);
  expect(pool.submit(picture())).toBeUndefined();
  workers[1]!.reply({type: 'result', id: 1, decodeMs: 5});
  expect(onResult).toHaveBeenCalledExactlyOnceWith({frameId: 1, decodeMs: 5});
  expect(fill()).toEqual([[0], [1, 2]]);

  pool.destroy();
  // The pool took its handlers off this worker, so the late reply reaches nobody.
  workers[0]!.reply({type: 'result', id: 0, decodeMs: 5});
  expect(onResult).toHaveBeenCalledOnce();
  expect(pool.canAcceptFrame()).toBe(false);
  for (const worker of workers) expect(worker.terminate).toHaveBeenCalled();
});

test('a worker that fails gives its picture back and is replaced, until the starts are used up', () => {
  const {workers, onResult, onError, readyAll, fill} = startPool(2);
  readyAll();
  fill();
  workers[0]!.onerror!();
  expect(onResult).toHaveBeenCalledExactlyOnceWith({frameId: 0, decodeMs: 0});
  expect(workers[0]!.terminate).toHaveBeenCalled();
  // Two workers with two starts each make four starts. Workers 2 and 3 use up the last of them,
  // but worker 1 is still alive, so the error waits until it fails as well.
  workers[2]!.reply({type: 'error'});
  workers[3]!.reply({type: 'error'});
  expect(onError).not.toHaveBeenCalled();
  workers[1]!.onerror!();
  expect(workers).toHaveLength(4);
  expect(onError).toHaveBeenCalledOnce();
});

test('a device that creates no workers is asked four times and reported once', () => {
  const {workers, onError} = startPool(2, {canCreate: false});
  // Each refusal tries again from within the catch, and every level then checks for the error on
  // its way back; a flag lets only the first report through.
  expect(workers).toHaveLength(4);
  expect(onError).toHaveBeenCalledOnce();
});

test('shrinking leaves workers idle, and growing stops at the maximum', () => {
  const {pool, readyAll, fill} = startPool(3);
  readyAll();
  pool.resize(2);
  expect(fill()).toEqual([[0], [1], []]);
  pool.resize(10);
  readyAll();
  // Ten is clamped to the maximum of 4. Workers 0 and 1 still hold their pictures, so the idle
  // third takes number 2 and the newly started fourth takes number 3.
  expect(fill()).toEqual([[0], [1], [2], [3]]);
});
