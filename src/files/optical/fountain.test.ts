/*
 * Pins the fountain code in two ways: fixed numbers for the logarithm, the degree table and the
 * choice of blocks, which sender and receiver must compute alike, and whole transfers from encoder
 * to decoder. The transfers vary order, loss and repetition, then check the bound on waiting
 * equations and the pauses while solving. Most go through receive(), which feeds one decoder until
 * it is complete.
 */
import {expect, onTestFinished, test, vi} from 'vitest';
import {
  OpticalFountainDecoder,
  OpticalFountainEncoder,
  robustSolitonCdf,
  selectFrameBlocks,
  seriesLn,
} from './fountain.ts';

test('the logarithm is the series, not the platform’s', () => {
  // 9534 is 4767 / 0.5, the argument that robustSolitonCdf passes for 4767 blocks. The second
  // check fails as soon as Math.log replaces the series, even though the two differ only in the
  // last digits.
  expect(seriesLn(9534)).toBeCloseTo(Math.log(9534), 14);
  expect(seriesLn(9534)).not.toBe(Math.log(9534));
});

test('the degree table follows the robust soliton distribution', () => {
  expect([...robustSolitonCdf(1)]).toEqual([1]);
  // With two blocks, ripple is 1 and spike is 2. Degree 1 weighs 1/2 + 1/2 = 1 and degree 2 weighs
  // 1/2 + ln 2 / 2 = 0.846574, so the first entry is 1 / 1.846574.
  expect(robustSolitonCdf(2)[0]).toBeCloseTo(0.541544, 6);
  expect(robustSolitonCdf(10)[0]).toBeCloseTo(0.147906, 6);
  expect(robustSolitonCdf(10)[9]).toBe(1);
});

test.each([
  [1, 10, [3, 4, 9]],
  [1, 12, [5]],
  [1, 13, [1, 2]],
  [4294967295, 10, [3, 2]],
])('session %i, frame %i combines blocks %j of ten', (sessionId, sequence, blocks) => {
  // The order of the blocks is compared too, though XOR ignores it. With ten blocks, a single one
  // comes from drawUntilDistinct and two or more from drawByShuffling. The highest session number
  // makes sessionId + 1 wrap to 0 in Math.imul.
  expect(selectFrameBlocks(10, robustSolitonCdf(10), sessionId, sequence)).toEqual(blocks);
});

test('the largest file’s frames combine the blocks that other devices expect', () => {
  // Five is far below 4767 / 8, so this covers drawUntilDistinct for more than one block.
  expect(selectFrameBlocks(4767, robustSolitonCdf(4767), 3000000000, 5000)).toEqual([2630, 4433, 4204, 1382, 1201]);
});

/** Takes frames in the given order until the envelope is there; tells how many it took. */
async function receive(encoder: OpticalFountainEncoder, totalBytes: number, sequences: Iterable<number>) {
  // The decoder needs the true length to cut off the zeros that fill up the last block.
  const decoder = new OpticalFountainDecoder(encoder.blockCount, encoder.blockBytes, encoder.sessionId, totalBytes);
  for (const sequence of sequences) {
    const isSource = sequence < encoder.blockCount;
    const payload = isSource ? encoder.encodeSourceBlock(sequence) : encoder.encode(sequence);
    await decoder.addFrame(sequence, payload, isSource ? sequence : undefined);
    if (decoder.isComplete) break;
  }
  return {envelope: decoder.assemble(), frames: decoder.uniqueFrames};
}

/**
 * Includes from but not to.
 */
const numbers = (from: number, to: number) => Array.from({length: to - from}, (_, index) => from + index);

test('any frames in any order give the envelope back', async () => {
  // Five bytes short of 300 blocks, so the last block is padded and must be trimmed again.
  const envelope = Uint8Array.from({length: 300 * 256 - 5}, (_, index) => (index * 7919) >> 3);
  const encoder = new OpticalFountainEncoder(envelope, 256, 77);
  const orders = {
    'all blocks once': numbers(0, 300),
    'combinations alone': numbers(300, 1500),
    'backwards, each twice': numbers(0, 900).flatMap((sequence) => [899 - sequence, 899 - sequence]),
    'two of three lost': numbers(0, 3000).filter((sequence) => sequence % 3 === 0),
  };
  for (const [order, sequences] of Object.entries(orders)) {
    const {envelope: received, frames} = await receive(encoder, envelope.length, sequences);
    expect(Buffer.from(envelope).equals(received!), order).toBe(true);
    expect(frames, order).toBeLessThan(1.6 * encoder.blockCount);
  }
});

test('the largest file needs no frame more for the bound on what may wait', async () => {
  const encoder = new OpticalFountainEncoder(new Uint8Array(4767 * 4), 4, 77);
  // Blocks of one word keep this quick, as only their number matters. Frames turned away for lack
  // of room still count as unique, so a bound that is too tight would raise the 5433.
  expect((await receive(encoder, 4767 * 4, numbers(4767, 15_000))).frames).toBe(5433);
});

test.each([
  ['very many blocks', (degree: number) => degree > 40],
  ['two blocks', (degree: number) => degree === 2],
])('a sender who only combines %s fills no memory, and blocks are still taken', async (_, isPicked) => {
  const envelope = Uint8Array.from({length: 100 * 256}, (_, index) => (index * 7919) >> 3);
  const encoder = new OpticalFountainEncoder(envelope, 256, 77);
  const decoder = new OpticalFountainDecoder(100, 256, 77, envelope.length);
  const cdf = robustSolitonCdf(100);
  // No frame here has fewer than two blocks, so nothing is ever solved and every equation that
  // finds room stays.
  const picked = numbers(100, 60_000).filter((sequence) => isPicked(selectFrameBlocks(100, cdf, 77, sequence).length));
  for (const sequence of picked.slice(0, 600)) await decoder.addFrame(sequence, encoder.encode(sequence));
  expect(decoder.uniqueFrames).toBe(600);
  // The bounds for 100 blocks are 2 × 228 = 456 equations and 40 × 228 = 9120 unknowns. Pairs
  // reach the first, large combinations the second.
  expect(decoder.pending.equations).toBeLessThan(500);
  expect(decoder.pending.unknowns).toBeLessThan(10_000);

  for (const block of numbers(0, 100)) await decoder.addFrame(block, encoder.encodeSourceBlock(block), block);
  expect(decoder.assemble()).toEqual(envelope);
  // Solving must also settle the counters, or room would stay taken by equations that are gone.
  expect(decoder.pending).toEqual({equations: 0, unknowns: 0});
});

test('an envelope of one block comes with the first frame, whichever it is', async () => {
  const envelope = new Uint8Array(50).fill(3);
  const encoder = new OpticalFountainEncoder(envelope, 256, 5);
  expect(await receive(encoder, 50, [4000000000])).toEqual({envelope, frames: 1});
});

test('a long chain of solved blocks lets the page run in between', async () => {
  let now = 0;
  // Each reading moves the clock on by 1 ms, so the 10 ms slice runs out after a fixed number of
  // solved blocks, however fast the machine is.
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now++);
  let turns = 0;
  // The timer can fire only when the decoder gives up the thread; awaiting settled promises
  // doesn't let it in.
  const timer = setInterval(() => turns++);
  onTestFinished(() => {
    clock.mockRestore();
    clearInterval(timer);
  });
  const encoder = new OpticalFountainEncoder(new Uint8Array(300 * 256), 256, 77);
  expect((await receive(encoder, 300 * 256, numbers(300, 1500))).envelope).toBeDefined();
  expect(turns).toBeGreaterThan(5);
});
