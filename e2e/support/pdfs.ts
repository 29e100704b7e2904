/** PDFs to give to the tools, and a look at what comes back. A page is known by its width. */
import {PDFDocument} from '@cantoo/pdf-lib';
import type {PickedFile} from './picking.ts';

export const asPdfFile = (name: string, bytes: Uint8Array): PickedFile => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(bytes),
});

/** Pages of the widths `first`, `first` + 1 and so on. */
export async function makePdf(name: string, pageCount: number, first = 101) {
  const pdf = await PDFDocument.create();
  for (let index = 0; index < pageCount; index++) pdf.addPage([first + index, 100]);
  return asPdfFile(name, await pdf.save());
}

export const pageSizes = async (bytes: Uint8Array) =>
  (await PDFDocument.load(bytes)).getPages().map((page) => [page.getWidth(), page.getHeight()]);

export const pageWidths = async (bytes: Uint8Array) => (await pageSizes(bytes)).map(([width]) => width);
