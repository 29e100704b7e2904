/** Turns image files into pictures that can be drawn, with the phone's help where the web view lacks a decoder. */
import {MAX_IMAGE_SIZE} from './file-sizes.ts';
import {loadNativeHeif} from './native/hand-over.ts';
import {canHandOverFiles, getVokNativePlatform} from './native/vok-native.ts';
import {encodeCanvas, releaseCanvas} from './output-formats.ts';

const MAX_PIXELS = 40_000_000;

/** Rejects with IMAGE_DECODE_FAILED, IMAGE_TOO_LARGE or a failure of the phone. */
export async function loadImage(file: Blob) {
  const address = URL.createObjectURL(file);
  try {
    return await decode(address);
  } catch (error) {
    const isUnreadable = error instanceof Error && error.message === 'IMAGE_DECODE_FAILED';
    if (isUnreadable && (await canPhoneDecode(file))) return await loadNativeHeif(file, decode);
    throw error;
  } finally {
    URL.revokeObjectURL(address);
  }
}

export type JpegImage = {bytes: Uint8Array; width: number; height: number};

/** What was transparent becomes white. */
export async function imageToJpeg(file: Blob, quality = 0.92): Promise<JpegImage> {
  const image = await loadImage(file);
  const {naturalWidth: width, naturalHeight: height} = image;
  const canvas = Object.assign(document.createElement('canvas'), {width, height});
  try {
    const context = canvas.getContext('2d');
    if (!context) throw new Error('CANVAS_UNAVAILABLE');
    context.fillStyle = '#ffffff';
    context.fillRect(0, 0, width, height);
    context.drawImage(image, 0, 0);
    const blob = await encodeCanvas(canvas, 'image/jpeg', quality);
    if (!blob?.size) throw new Error('IMAGE_EXPORT_FAILED');
    return {bytes: new Uint8Array(await blob.arrayBuffer()), width, height};
  } finally {
    releaseCanvas(canvas);
  }
}

const decode = (address: string) =>
  new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.decoding = 'async';
    image.onload = () =>
      image.naturalWidth * image.naturalHeight > MAX_PIXELS ? reject(new Error('IMAGE_TOO_LARGE')) : resolve(image);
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
