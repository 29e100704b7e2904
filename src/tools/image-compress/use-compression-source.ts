/** The image that the compressor works on: the latest pick, or a file that another tool prepared. */
import {useState} from 'react';
import texts from '#texts/tools/image-compress';
import {MAX_IMAGE_SIZE} from '../../files/file-sizes.ts';
import {hasTooManyPixels, loadImage} from '../../files/load-image.ts';
import {usePausedWork} from '../../ui/use-paused-work.ts';
import type {CompressionSource} from './compress-image.ts';

type Reading = {source: CompressionSource; message?: never} | {source?: never; message: string};

export function useCompressionSource(preparedFile?: File) {
  // Wrapped, so that picking the same file again is a new pick.
  const [picked, setPicked] = useState<{file: File}>();
  const input = preparedFile ?? picked;
  const reading = usePausedWork(input, read, 0);
  const pick = ([file]: File[]) => file && setPicked({file});
  return {source: reading?.source, message: reading?.message, isReading: !!input && !reading, pick};
}

const read = (input: File | {file: File}) =>
  input instanceof File ? decode(input, texts.invalid) : readPick(input.file);

async function readPick(file: File): Promise<Reading> {
  if (file.size > MAX_IMAGE_SIZE) return {message: texts.large};
  // A file whose type the device doesn't know may still be an image; the decoder will tell.
  const mayBeImage = file.type === '' || file.type === 'application/octet-stream' || file.type.startsWith('image/');
  return file.size > 0 && mayBeImage ? decode(file, texts.pixels) : {message: texts.invalid};
}

async function decode(file: File, tooManyPixelsText: string): Promise<Reading> {
  try {
    const image = await loadImage(file);
    // A vector image can be without width or height, and would come out as one white pixel.
    return image.naturalWidth > 0 && image.naturalHeight > 0 ? {source: {file, image}} : {message: texts.invalid};
  } catch (failure) {
    return {message: hasTooManyPixels(failure) ? tooManyPixelsText : texts.invalid};
  }
}
