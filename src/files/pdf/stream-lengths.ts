/** Finds the numbers that are objects of their own, before the library has come to them. */
import {PDFContext, PDFNumber, PDFObjectParser, PDFObjectStreamParser, PDFRawStream, PDFRef} from '@cantoo/pdf-lib';
import {key} from './objects.ts';

const [O, B, J] = [...new TextEncoder().encode('obj')];

export class StreamLengths {
  private alone?: Map<PDFRef, number[]>;
  private packed?: PDFContext;

  constructor(private readonly file: Uint8Array) {}

  /**
   * What may stand under a reference. There can be several: a file that was added to still holds what it was before,
   * and a stream may hold what looks like an object.
   */
  *under(ref: PDFRef) {
    this.alone ??= readNumbers(this.file);
    yield* this.alone.get(ref) ?? [];
    this.packed ??= readPackedObjects(this.file);
    const packed = this.packed.lookup(ref);
    if (packed instanceof PDFNumber && packed.asNumber() >= 0) yield packed.asNumber();
  }
}

function readNumbers(file: Uint8Array) {
  const numbers = new Map<PDFRef, number[]>();
  for (const {ref, start} of findObjects(file)) {
    const number = /^\s*(\d+)\s*endobj/.exec(textAt(file, start, start + 32))?.[1];
    if (!number) continue;
    const versions = numbers.get(ref);
    if (versions) versions.push(Number(number));
    else numbers.set(ref, [Number(number)]);
  }
  return numbers;
}

function readPackedObjects(file: Uint8Array) {
  const context = PDFContext.create();
  for (const {start} of findObjects(file)) {
    if (!textAt(file, start, start + 256).includes('ObjStm')) continue;
    const object = PDFObjectParser.forBytes(file.subarray(start), context).parseObject();
    const isPack = object instanceof PDFRawStream && object.dict.get(key('Type')) === key('ObjStm');
    // Without a pause, which nobody asks for here, this is done when the call returns.
    if (isPack) PDFObjectStreamParser.forStream(object).parseIntoContext();
  }
  return context;
}

/** Each "12 0 obj", and what follows it. To search for the last letter is several times quicker than to read each byte. */
function* findObjects(file: Uint8Array) {
  for (let at = file.indexOf(J!); at >= 0; at = file.indexOf(J!, at + 1)) {
    if (file[at - 1] !== B || file[at - 2] !== O) continue;
    const header = /(\d+)\s+(\d+)\s*$/.exec(textAt(file, at - 22, at - 2));
    if (header) yield {ref: PDFRef.of(Number(header[1]), Number(header[2])), start: at + 1};
  }
}

const textAt = (file: Uint8Array, start: number, end: number) =>
  String.fromCharCode(...file.subarray(Math.max(0, start), end));
