/** Reads and writes PDF documents. Reach it by `loadPdfLibrary`: an import would bring the library with the page. */
import {PDFDocument} from '@cantoo/pdf-lib';
import {readBytes} from '../../lib/bytes.ts';
import {hasAllPages, isCutOff} from './damage.ts';
import {copyOwnPages} from './page-copy.ts';
import type {PageRectangle, PageSize} from './pdf.ts';
import './source-parser.ts';

export {separatePages} from './page-separation.ts';

/** The library pauses for the page after so many objects. At its own 50 or 100 it waits longer than it works. */
const OBJECTS_PER_PAUSE = 400;

/** Rejects a file that is no PDF, is encrypted or is damaged: better none than one with parts missing. */
export async function readPdf(file: Blob) {
  const bytes = await readBytes(file);
  if (isCutOff(bytes)) throw new Error('PDF_CUT_OFF');
  const source = await PDFDocument.load(bytes, {
    throwOnInvalidObject: true,
    updateMetadata: false,
    parseSpeed: OBJECTS_PER_PAUSE,
  });
  if (!hasAllPages(source)) throw new Error('PDF_PAGE_MISSING');
  return source;
}

/** An empty document, which will tell neither when nor by what it was made. */
export async function createPdf() {
  const target = await PDFDocument.create({updateMetadata: false});
  return {
    /** Adds a page with one picture, stretched to its place; without a place it covers the page. */
    async addJpegPage(jpeg: Uint8Array, size: PageSize, place: PageRectangle = {x: 0, y: 0, ...size}) {
      const image = await target.embedJpg(jpeg);
      target.addPage([size.width, size.height]).drawImage(image, place);
    },
    /** Adds the pages at these indices, or all. Only after `separatePages` do some come without traces of the others. */
    addPagesOf: (source: PDFDocument, indices: readonly number[] = source.getPageIndices()) =>
      copyOwnPages(source, indices, target),
    save: () => target.save({useObjectStreams: true, addDefaultPage: false, objectsPerTick: OBJECTS_PER_PAUSE}),
  };
}
