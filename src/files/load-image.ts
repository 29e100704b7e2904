/** Turns image files into pictures that can be drawn, with the phone's help where the web view lacks a decoder. */

import {readBytes} from '../lib/bytes.ts';
import {encodeCanvas, fillWhite, naturalSize, withCanvas} from '../lib/canvas.ts';
import {errorCode} from '../lib/error-code.ts';
import {isDamagedImage} from './damaged-image.ts';
import {MAX_IMAGE_PIXELS, MAX_IMAGE_SIZE} from './file-sizes.ts';
import {loadNativeHeif} from './native/hand-over.ts';
import {canHandOverFiles, getVokNativePlatform} from './native/vok-native.ts';

/** What a picker of photos and screenshots offers. Some systems know a HEIF image only by its name. */
export const PHOTO_ACCEPT = 'image/jpeg,image/png,image/webp,image/heic,image/heif,.heic,.heif';

/** By the type that the device gives the file. */
export const isRasterImage = ({type}: Blob) => type.startsWith('image/') && type !== 'image/svg+xml';

/** Rejects with IMAGE_DECODE_FAILED, IMAGE_TOO_LARGE or a failure of the phone. */
export async function loadImage(file: Blob) {
  await refuseDamaged(file);
  const address = URL.createObjectURL(file);
  try {
    return await decode(address);
  } catch (error) {
    const isUnreadable = errorCode(error) === 'IMAGE_DECODE_FAILED';
    if (isUnreadable && (await canPhoneDecode(file))) return await loadNativeHeif(file, decode);
    throw error;
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** Whether `loadImage` refused a picture for its size rather than its bytes. */
export const hasTooManyPixels = (failure: unknown) => errorCode(failure) === 'IMAGE_TOO_LARGE';

const JPEG_QUALITY = 0.92;

export type JpegImage = {bytes: Uint8Array; width: number; height: number};

/**
 * What was transparent becomes white. `look` may draw from the picture before its memory is given back: a large one,
 * decoded a second time, can end a phone's web view.
 */
export async function imageToJpeg(
  file: Blob,
  look?: (picture: HTMLCanvasElement) => Promise<void>,
): Promise<JpegImage> {
  const image = await loadImage(file);
  const size = naturalSize(image);
  const blob = await withCanvas(size, async (context) => {
    fillWhite(context);
    context.drawImage(image, 0, 0);
    const jpeg = await encodeCanvas(context.canvas, 'image/jpeg', JPEG_QUALITY);
    await look?.(context.canvas);
    return jpeg;
  });
  if (!blob) throw new Error('IMAGE_EXPORT_FAILED');
  return {bytes: await readBytes(blob), ...size};
}

async function refuseDamaged(file: Blob) {
  const bytes = await readBytes(file).catch(() => undefined); // the file may be gone since it was picked
  if (!bytes || (await isDamagedImage(bytes))) throw new Error('IMAGE_DECODE_FAILED');
}

const decode = (address: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.decoding = 'async';
    image.onload = () =>
      image.naturalWidth * image.naturalHeight > MAX_IMAGE_PIXELS
        ? reject(new Error('IMAGE_TOO_LARGE'))
        : resolve(image);
    image.onerror = () => reject(new Error('IMAGE_DECODE_FAILED'));
    image.src = address;
  });

/** The brands of ISO/IEC 23008-12 that a HEIF file names in its first box. */
const heifBrands = ['heic', 'heif', 'heis', 'heix', 'hevc', 'hevx', 'hevs', 'mif1', 'msf1'];

async function canPhoneDecode(file: Blob) {
  if (getVokNativePlatform() !== 'android' || file.size > MAX_IMAGE_SIZE || !canHandOverFiles()) return false;
  const start = new TextDecoder('latin1').decode(await file.slice(0, 64).arrayBuffer());
  return start.slice(4, 8) === 'ftyp' && heifBrands.some((brand) => start.includes(brand, 8));
}
