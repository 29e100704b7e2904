import {MAX_IMAGE_SIZE} from '../../../files/file-sizes.ts';
import {hasTooManyPixels, loadImage} from '../../../files/load-image.ts';
import {errorCode} from '../../../lib/error-code.ts';
import {findQrText} from '../../../lib/qr/still-picture.ts';

/** Fails with IMAGE_TOO_LARGE or QR_NOT_FOUND; with READER_FAILED when the picture is not to blame. */
export async function readQrFromImageFile(file: File, signal: AbortSignal) {
  if (!file.type.startsWith('image/') || file.size > MAX_IMAGE_SIZE) throw new Error('IMAGE_TOO_LARGE');
  const text = await findQrText(loadImage(file), signal).catch((failure) => {
    if (hasTooManyPixels(failure) || errorCode(failure) === 'READER_FAILED') throw failure;
  });
  signal.throwIfAborted();
  if (!text) throw new Error('QR_NOT_FOUND');
  return text;
}
