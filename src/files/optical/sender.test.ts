import {readFileSync} from 'node:fs';
import {expect, test} from 'vitest';
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader';
import {fnv1a32, parseOpticalFrame} from './frame.ts';
import {createOpticalQrRaster} from './raster.ts';
import {createOpticalFountainSender} from './sender.ts';

const file = {name: 'a.bin', type: '', bytes: Uint8Array.from({length: 5000}, (_, index) => index * index)};

test('frames are the blocks in order, then combinations', async () => {
  const sender = await createOpticalFountainSender(file, 'cn');
  const frames = [0, 2, 3, 0xffffffff].map((sequence) => parseOpticalFrame(sender.frameAt(sequence)));
  expect(sender.sourceBlockCount).toBe(3);
  expect(frames.map((frame) => frame?.repairBlock)).toEqual([0, 2, undefined, undefined]);
  expect(frames[3]).toMatchObject({sequence: 0xffffffff, blockCount: 3, blockBytes: 2200, feedbackRelay: 'cn'});
  for (const sequence of [-1, 2.5, 0x100000000]) {
    expect(() => sender.frameAt(sequence)).toThrow(new RangeError('INVALID_FRAME_SEQUENCE'));
  }
});

test('what is no undamaged frame is not read', async () => {
  const frame = (await createOpticalFountainSender(file, 'global')).frameAt(0);
  const changed = (offset: number, ...bytes: number[]) => {
    const copy = frame.slice();
    copy.set(bytes, offset);
    return copy;
  };
  /** Changes the envelope's length and, to match it, the number of blocks. */
  const totalBytes = (total: number) => {
    const copy = frame.slice();
    new DataView(copy.buffer).setUint32(16, total, true);
    new DataView(copy.buffer).setUint16(12, Math.ceil(total / 2200), true);
    return copy;
  };
  const refused = {
    'a header alone': frame.subarray(0, 47),
    'another magic': changed(3, 3),
    'no session': changed(4, 0, 0, 0, 0),
    'a wrong block count': changed(12, 4),
    'an envelope over the limit': totalBytes(10486273),
    'a byte missing': frame.subarray(0, -1),
    'no token': changed(28, ...Array(16).fill(0)),
    'an unknown relay': changed(44, 3),
    'a block that does not exist': changed(45, 3, 0),
    'a damaged payload': changed(100, frame[100]! ^ 1),
  };
  for (const [fault, bytes] of Object.entries(refused)) expect(parseOpticalFrame(bytes), fault).toBeUndefined();
  expect(parseOpticalFrame(totalBytes(10486272))).toBeDefined();
  expect(fnv1a32(new TextEncoder().encode('foobar'))).toBe(0xbf9cf968);
});

test('another reader finds the frame’s bytes in its QR code', async () => {
  const wasmBinary = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm').buffer as ArrayBuffer;
  prepareZXingModule({overrides: {wasmBinary}});
  const frame = (await createOpticalFountainSender(file, 'global')).frameAt(7);
  const {pixels, size} = createOpticalQrRaster(frame);
  expect(size).toBe(161);
  const [code] = await readBarcodes({data: pixels, width: size, height: size} as ImageData, {formats: ['QRCode']});
  expect(code?.bytes).toEqual(frame);
  expect(code?.isMirrored).toBe(true);
});
