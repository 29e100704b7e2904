/** Converts at every pick and every choice of a format. The source is always encoded afresh, without its metadata. */
import {useState} from 'react';
import texts from '#texts/tools/image-format';
import {MAX_IMAGE_SIZE} from '../../files/file-sizes.ts';
import {hasTooManyPixels, loadImage} from '../../files/load-image.ts';
import type {OutputFormat} from '../../files/output-formats.ts';
import {DEFAULT_QUALITY, useImageWork} from '../../forms/image-form/use-image-work.ts';
import {naturalSize} from '../../lib/canvas.ts';

export type Conversion = ReturnType<typeof useConversion>;

export function useConversion() {
  const {start, refuse, output, processing, error} = useImageWork(false);
  const [format, setFormat] = useState<OutputFormat>('image/jpeg');
  const [file, setFile] = useState<File>();

  const convert = (source: File, target: OutputFormat) =>
    start(
      async ({signal, produce}) => {
        const image = await loadImage(source);
        signal.throwIfAborted();
        await produce({image, format: target, size: naturalSize(image)}, DEFAULT_QUALITY, source.name);
      },
      (failure) => (hasTooManyPixels(failure) ? texts.tooManyPixels : texts.failed),
    );

  function pick([picked]: File[]) {
    setFile(undefined);
    if (picked && picked.size > MAX_IMAGE_SIZE) return refuse(texts.tooLarge);
    if (!picked?.type.startsWith('image/')) return refuse(texts.notAnImage);
    setFile(picked);
    void convert(picked, format);
  }

  function convertTo(target: OutputFormat) {
    setFormat(target);
    if (file) void convert(file, target);
  }

  return {file, format, output, processing, error, pick, convertTo};
}
