/** The file is read at the pick and again at each split: a parsed document is too large to keep while the user thinks. */
import {fileBaseName} from '../../files/file-names.ts';
import {bytesToBlob} from '../../files/file-output.ts';
import {MAX_PDF_PAGES} from '../../files/file-sizes.ts';
import {loadPdfLibrary} from '../../files/pdf/pdf.ts';
import {library} from '../../lib/library.ts';
import {yieldToPage} from '../../lib/yield-to-page.ts';
import {type Part, splitPartLabel} from './page-ranges.ts';

export const ZIP_TYPE = 'application/zip';
/** Writing a small part never pauses by itself, and two hundred of them would hold the page. */
const PARTS_PER_PAUSE = 4;

const loadZipWriter = library(() => import('./zip.ts'));

const nameAfter = ({name}: File, suffix: string) => fileBaseName(name, suffix) + suffix;

export const archiveName = (file: File | undefined) => (file ? nameAfter(file, '-split.zip') : 'split.zip');

/** Rejects with TOO_MANY_PAGES, or with whatever kept the file from being read. */
export async function countPages(file: File) {
  const {readPdf} = await loadPdfLibrary();
  const pageCount = (await readPdf(file)).getPageCount();
  if (pageCount > MAX_PDF_PAGES) throw new Error('TOO_MANY_PAGES');
  return pageCount;
}

/** One PDF for each part, in a ZIP archive. A part that is asked for twice is in it once. */
export async function buildSplitArchive(file: File, parts: readonly Part[]) {
  const [{createPdf, readPdf, separatePages}, {writeZip}] = await Promise.all([loadPdfLibrary(), loadZipWriter()]);
  const source = await readPdf(file);
  await separatePages(source);

  const entries = new Map<string, Uint8Array>();
  for (const part of parts) {
    const name = nameAfter(file, `-${splitPartLabel(part)}.pdf`);
    if (entries.has(name)) continue;
    const pdf = await createPdf();
    pdf.addPagesOf(source, part);
    entries.set(name, await pdf.save());
    if (entries.size % PARTS_PER_PAUSE === 0) await yieldToPage();
  }
  return {
    output: {blob: bytesToBlob(writeZip(entries), ZIP_TYPE), filename: archiveName(file)},
    partCount: entries.size,
  };
}
