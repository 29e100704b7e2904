import {withoutDirectionControls} from '../../files/file-names.ts';
import {bytesToBlob} from '../../files/file-output.ts';
import {MAX_PDF_PAGES} from '../../files/file-sizes.ts';
import {loadPdfLibrary, PDF_TYPE} from '../../files/pdf/pdf.ts';

/** The file's name follows. */
export const INVALID_PDF = 'INVALID_PDF:';

/**
 * Every page of every file, in order; only one source is held at a time. Rejects at the first file that fails, with
 * `INVALID_PDF`, TOO_MANY_PAGES or a failure of the library.
 */
export async function mergePdfs(files: readonly File[], beforeWriting: () => Promise<void>) {
  const {createPdf, readPdf} = await loadPdfLibrary();
  const merged = await createPdf();
  let pages = 0;
  for (const file of files) {
    const source = await readPdf(file).catch(() => {
      throw new Error(INVALID_PDF + withoutDirectionControls(file.name));
    });
    pages += source.getPageCount();
    if (pages > MAX_PDF_PAGES) throw new Error('TOO_MANY_PAGES');
    merged.addPagesOf(source);
  }
  await beforeWriting();
  return {blob: bytesToBlob(await merged.save(), PDF_TYPE), pages};
}
