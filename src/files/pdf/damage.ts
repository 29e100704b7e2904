/** Damage that the library reads past without a word. */
import {type PDFDocument, PDFPageLeaf, PDFPageTree, PDFRef} from '@cantoo/pdf-lib';
import {entryAt, itemsOf, key} from './objects.ts';

const ascii = (text: string) => new TextEncoder().encode(text);
const FILE_ENDS = ['%%EOF', 'startxref'].map(ascii);
const OBJECT_END = ascii('endobj');

/** A whole file closes after its last object. What follows its end, such as padding, does no harm. */
export function isCutOff(bytes: Uint8Array) {
  const standsAt = (word: Uint8Array, at: number) =>
    bytes[at] === word[0] && word.every((byte, offset) => bytes[at + offset] === byte);
  for (let at = bytes.length - 1; at >= 0; at--) {
    if (standsAt(OBJECT_END, at)) return true;
    for (const end of FILE_ENDS) if (standsAt(end, at)) return false;
  }
  return true;
}

/** Whether every page that the document names is there, with its contents. */
export function hasAllPages({catalog, context}: PDFDocument) {
  const isLost = (stream: unknown) => stream instanceof PDFRef && !context.lookup(stream);
  let isWhole = true;
  catalog.Pages().traverse((node) => {
    isWhole &&=
      node instanceof PDFPageLeaf
        ? ![node.get(key('Contents')), ...itemsOf(entryAt(node, 'Contents'))].some(isLost)
        : node instanceof PDFPageTree;
  });
  return isWhole;
}
