/** The sheet as one picture that covers an A4 page, so that no reader can lift the watermark off the cards. */
import {bytesToBlob} from '../../../files/file-output.ts';
import {loadPdfLibrary, PDF_TYPE} from '../../../files/pdf/pdf.ts';
import {readBytes} from '../../../lib/bytes.ts';
import {encodeCanvas, releaseCanvas} from '../../../lib/canvas.ts';
import type {Sides} from '../side/side.ts';
import {composeIdCardSheet, IdCardSheetLayout} from './compose.ts';

/** 254 pixels an inch. */
const PIXELS_PER_MM = 10;
const QUALITY = 0.94;

const toPoints = (millimetres: number) => (millimetres * 72) / 25.4;

/** Rejects with EXPORT when the sheet can't be encoded, or with a failure of the canvas or the library. */
export async function exportIdCardPdf(sides: Sides, mark: string) {
  const {createPdf} = await loadPdfLibrary();
  const sheet = composeIdCardSheet(sides, mark, PIXELS_PER_MM);
  const jpeg = await encodeCanvas(sheet, 'image/jpeg', QUALITY).finally(() => releaseCanvas(sheet));
  if (!jpeg) throw new Error('EXPORT');

  const {width, height} = IdCardSheetLayout.sheet;
  const pdf = await createPdf();
  await pdf.addJpegPage(await readBytes(jpeg), {width: toPoints(width), height: toPoints(height)});
  return bytesToBlob(await pdf.save(), PDF_TYPE);
}
