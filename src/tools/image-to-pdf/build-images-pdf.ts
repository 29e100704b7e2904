/** One page for each image. Every image is encoded anew, so a photo's place and camera never reach the PDF. */
import type {PreviewPages} from '../../files/FileOutputPreview.tsx';
import {withoutDirectionControls} from '../../files/file-names.ts';
import {bytesToBlob, type FileOutput} from '../../files/file-output.ts';
import {imageToJpeg} from '../../files/load-image.ts';
import {loadPdfLibrary, PDF_TYPE} from '../../files/pdf/pdf.ts';
import {errorCode} from '../../lib/error-code.ts';
import {layOutPage, type PageSettings} from './page-layout.ts';
import {renderPdfPreviewPage} from './page-preview.ts';

export const FILENAME = 'images.pdf';
/** The file's name follows. */
export const INVALID_IMAGE = 'INVALID_IMAGE:';
const MAX_TOTAL_PIXELS = 80_000_000;

export type ImagesPdf = FileOutput & {previewPages?: PreviewPages};

type Options = PageSettings & {
  withPreviews: boolean;
  /** Awaited before each image, counting from 1. */
  onImage: (index: number) => Promise<void>;
};

/** Rejects with IMAGE_TOO_LARGE, TOTAL_PIXELS_EXCEEDED, `INVALID_IMAGE` or a failure of the library. */
export async function buildImagesPdf(images: readonly File[], options: Options): Promise<ImagesPdf> {
  const {createPdf} = await loadPdfLibrary();
  const pdf = await createPdf();
  const previewPages: (Blob | undefined)[] | undefined = options.withPreviews ? [] : undefined;
  let pixels = 0;

  for (const [index, file] of images.entries()) {
    await options.onImage(index + 1);
    const drawPreview = async (picture: HTMLCanvasElement) => {
      // The PDF is whole without a page's preview.
      const preview = renderPdfPreviewPage(picture, layOutPage(picture, options)).catch(() => undefined);
      previewPages?.push(await preview);
    };
    const jpeg = await imageToJpeg(file, previewPages && drawPreview).catch((failure) => {
      throw errorCode(failure) === 'IMAGE_TOO_LARGE'
        ? failure
        : new Error(INVALID_IMAGE + withoutDirectionControls(file.name));
    });
    pixels += jpeg.width * jpeg.height;
    if (pixels > MAX_TOTAL_PIXELS) throw new Error('TOTAL_PIXELS_EXCEEDED');

    const {page, place} = layOutPage(jpeg, options);
    await pdf.addJpegPage(jpeg.bytes, page, place);
  }
  return {blob: bytesToBlob(await pdf.save(), PDF_TYPE), filename: FILENAME, previewPages};
}
