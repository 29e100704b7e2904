/**
 * The fountain code of an optical transfer (an LT code: Luby, "LT Codes", 2002). The envelope is cut into equal blocks,
 * and frames carry single blocks or the XOR of several, without end. It doesn't matter which frames get lost: some
 * 1.3 times as many as there are blocks, any of them, give the envelope back.
 *
 * Which blocks a frame combines is never sent. Both devices compute it from the session and the sequence number, so
 * every step here must give the same bits everywhere: hence the own logarithm, whose last bit no library promises.
 */
import {yieldToPage} from '../../lib/yield-to-page.ts';

/** ln x by a fixed series after reducing x to 0.75 … 1.5. */
export function seriesLn(x: number) {
  let mantissa = x;
  let halvings = 0;
  for (; mantissa >= 1.5; halvings++) mantissa /= 2;
  for (; mantissa < 0.75; halvings--) mantissa *= 2;
  const z = (mantissa - 1) / (mantissa + 1);
  const square = z * z;
  let term = z;
  let sum = 0;
  for (let divisor = 1; divisor <= 21; divisor += 2) {
    sum += term / divisor;
    term *= square;
  }
  return Math.LN2 * halvings + 2 * sum;
}

/**
 * The robust soliton distribution with c = 0.1 and δ = 0.5 as a table: entry d − 1 is the probability that a frame
 * combines at most d blocks. The brackets fix the order of the floating-point steps.
 */
export function robustSolitonCdf(blockCount: number) {
  const cdf = new Float64Array(blockCount).fill(1);
  if (blockCount === 1) return cdf;
  const ripple = Math.max(1, 0.1 * seriesLn(blockCount / 0.5) * Math.sqrt(blockCount));
  const spike = Math.min(blockCount, Math.ceil(blockCount / ripple));
  let total = 0;
  for (let degree = 1; degree <= blockCount; degree++) {
    const ideal = degree === 1 ? 1 / blockCount : 1 / (degree * (degree - 1));
    let extra = 0;
    if (degree < spike) extra = ripple / (degree * blockCount);
    else if (degree === spike) extra = (ripple * Math.max(0, seriesLn(ripple / 0.5))) / blockCount;
    total += ideal + extra;
    cdf[degree - 1] = total;
  }
  for (let index = 0; index < blockCount; index++) cdf[index]! /= total;
  cdf[blockCount - 1] = 1;
  return cdf;
}

/** Unsigned 32-bit numbers, the same on every device for the same frame. */
function frameRandom(sessionId: number, sequence: number) {
  let state = Math.imul(sessionId + 1, 0x9e3779b1) ^ (sequence + 0x85ebca6b);
  state ^= state >>> 13;
  state = Math.imul(state, 0xc2b2ae35);
  state ^= state >>> 16;
  return () => {
    state = (state + 0x9e3779b9) | 0;
    let mixed = state ^ (state >>> 16);
    mixed = Math.imul(mixed, 0x21f0aaad);
    mixed ^= mixed >>> 15;
    mixed = Math.imul(mixed, 0x735a2d97);
    return (mixed ^ (mixed >>> 15)) >>> 0;
  };
}

/** The blocks that a frame combines, each once. */
export function selectFrameBlocks(blockCount: number, cdf: Float64Array, sessionId: number, sequence: number) {
  const next = frameRandom(sessionId, sequence);
  const point = next() * 2 ** -32;
  let low = 0;
  let high = blockCount - 1;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (cdf[middle]! >= point) high = middle;
    else low = middle + 1;
  }
  const degree = low + 1;
  return degree > Math.floor(blockCount / 8)
    ? drawByShuffling(blockCount, degree, next)
    : drawUntilDistinct(blockCount, degree, next);
}

function drawByShuffling(blockCount: number, degree: number, next: () => number) {
  const blocks = Array.from({length: blockCount}, (_, index) => index);
  for (let index = 0; index < degree; index++) {
    const other = index + (next() % (blockCount - index));
    [blocks[index], blocks[other]] = [blocks[other]!, blocks[index]!];
  }
  return blocks.slice(0, degree);
}

function drawUntilDistinct(blockCount: number, degree: number, next: () => number) {
  const blocks = new Set<number>();
  while (blocks.size < degree) blocks.add(next() % blockCount);
  return [...blocks];
}

function xorInto(target: Uint32Array, source: Uint32Array) {
  for (let index = 0; index < target.length; index++) target[index]! ^= source[index]!;
}

/** Block sizes are multiples of four, so that blocks can be combined a word at a time. */
export class OpticalFountainEncoder {
  readonly blockCount: number;
  private readonly wordsPerBlock: number;
  private readonly blocks: Uint32Array<ArrayBuffer>;
  private readonly cdf: Float64Array;

  constructor(
    envelope: Uint8Array,
    readonly blockBytes: number,
    readonly sessionId: number,
  ) {
    this.blockCount = Math.max(1, Math.ceil(envelope.length / blockBytes));
    this.wordsPerBlock = blockBytes / 4;
    this.blocks = new Uint32Array(this.blockCount * this.wordsPerBlock);
    new Uint8Array(this.blocks.buffer).set(envelope);
    this.cdf = robustSolitonCdf(this.blockCount);
  }

  encode(sequence: number) {
    const words = new Uint32Array(this.wordsPerBlock);
    for (const block of selectFrameBlocks(this.blockCount, this.cdf, this.sessionId, sequence)) {
      const start = block * this.wordsPerBlock;
      xorInto(words, this.blocks.subarray(start, start + this.wordsPerBlock));
    }
    return new Uint8Array(words.buffer);
  }

  /** A view of the encoder's own storage. */
  encodeSourceBlock(block: number) {
    return new Uint8Array(this.blocks.buffer, block * this.blockBytes, this.blockBytes);
  }
}

/** The XOR of blocks that are still unknown. Their numbers are XORed too: when one is left, that is its number. */
type Equation = {unknowns: number; numbers: number; words: Uint32Array<ArrayBuffer>};

/**
 * What may wait for each block of the envelope, so that a sender who picks frames that never solve can't fill the
 * memory. An honest one needs about half of either; a small file counts as larger, because chance varies more there.
 */
const MAX_EQUATIONS_PER_BLOCK = 2;
const MAX_UNKNOWNS_PER_BLOCK = 40;
const ALLOWANCE_BLOCKS = 128;

/** How long solving may keep the page from drawing and from answering a touch. */
const SLICE_MS = 10;

/** Takes frames in any order; each solved block may reduce waiting equations until they solve further ones. */
export class OpticalFountainDecoder {
  solvedCount = 0;
  private readonly cdf: Float64Array;
  private readonly solved: (Uint32Array<ArrayBuffer> | undefined)[];
  private readonly waitingByBlock = new Map<number, Equation[]>();
  private readonly waiting = {equations: 0, unknowns: 0};
  private readonly seen = new Set<number>();

  constructor(
    readonly blockCount: number,
    readonly blockBytes: number,
    readonly sessionId: number,
    readonly totalBytes: number,
  ) {
    this.cdf = robustSolitonCdf(blockCount);
    this.solved = Array(blockCount);
  }

  /** How many different frames were taken. */
  get uniqueFrames() {
    return this.seen.size;
  }

  get isComplete() {
    return this.solvedCount >= this.blockCount;
  }

  /** What the frames that could not be solved yet hold. */
  get pending() {
    return {...this.waiting};
  }

  /** Ends when every block that follows from the frame is solved. */
  async addFrame(sequence: number, payload: Uint8Array, sourceBlock?: number) {
    if (this.seen.has(sequence)) return;
    this.seen.add(sequence);
    if (this.isComplete) return;

    const blocks =
      sourceBlock === undefined
        ? selectFrameBlocks(this.blockCount, this.cdf, this.sessionId, sequence)
        : [sourceBlock];
    // A copy: payloads start at odd offsets of their frame, where no words can be read.
    const words = new Uint32Array(this.blockBytes / 4);
    new Uint8Array(words.buffer).set(payload);
    const unknown: number[] = [];
    for (const block of blocks) {
      const known = this.solved[block];
      if (known) xorInto(words, known);
      else unknown.push(block);
    }
    if (unknown.length === 1) await this.resolve(unknown[0]!, words);
    else if (unknown.length > 1 && this.hasRoomFor(unknown.length)) this.keep(unknown, words);
  }

  /** A frame that finds no room is as good as one that the camera missed. */
  private hasRoomFor(unknowns: number) {
    const blocks = this.blockCount + ALLOWANCE_BLOCKS;
    return (
      this.waiting.equations < MAX_EQUATIONS_PER_BLOCK * blocks &&
      this.waiting.unknowns + unknowns <= MAX_UNKNOWNS_PER_BLOCK * blocks
    );
  }

  private keep(blocks: number[], words: Uint32Array<ArrayBuffer>) {
    const equation = {unknowns: blocks.length, numbers: blocks.reduce((all, block) => all ^ block), words};
    for (const block of blocks) {
      if (!this.waitingByBlock.has(block)) this.waitingByBlock.set(block, []);
      this.waitingByBlock.get(block)!.push(equation);
    }
    this.waiting.equations++;
    this.waiting.unknowns += blocks.length;
  }

  /** One frame can solve thousands of blocks in a chain: hence a stack of its own, and pauses for the page. */
  private async resolve(block: number, words: Uint32Array<ArrayBuffer>) {
    const stack = [{block, words}];
    let sliceStart = performance.now();
    for (let found = stack.pop(); found; found = stack.pop()) {
      if (performance.now() - sliceStart > SLICE_MS) {
        await yieldToPage();
        sliceStart = performance.now();
      }
      if (this.solved[found.block]) continue;
      this.solved[found.block] = found.words;
      this.solvedCount++;
      const waiting = this.waitingByBlock.get(found.block) ?? [];
      this.waitingByBlock.delete(found.block);
      this.waiting.unknowns -= waiting.length;
      for (const equation of waiting) {
        if (equation.unknowns === 1) continue; // its words are this block already
        xorInto(equation.words, found.words);
        equation.numbers ^= found.block;
        if (--equation.unknowns > 1) continue;
        this.waiting.equations--;
        stack.push({block: equation.numbers, words: equation.words});
      }
    }
  }

  /** The envelope; undefined while blocks are missing. */
  assemble() {
    if (!this.isComplete) return;
    const envelope = new Uint8Array(this.totalBytes);
    this.solved.forEach((words, block) => {
      const start = block * this.blockBytes;
      envelope.set(new Uint8Array(words!.buffer, 0, Math.min(this.blockBytes, this.totalBytes - start)), start);
    });
    return envelope;
  }
}
