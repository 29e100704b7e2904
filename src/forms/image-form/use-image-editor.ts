/** The state of a tool that takes one JPEG, PNG or WebP image, lets the user set something, and works on a button. */

import {useState} from 'react';
import texts from '#texts/forms/image-form';
import {MAX_IMAGE_SIZE} from '../../files/file-sizes.ts';
import {hasTooManyPixels, loadImage} from '../../files/load-image.ts';
import {isOutputFormat, type OutputFormat} from '../../files/output-formats.ts';
import {naturalSize, type Size} from '../../lib/canvas.ts';
import type {Drawing} from './picture.ts';
import {useImageWork} from './use-image-work.ts';

export type EditorSource = {file: File; image: HTMLImageElement; size: Size};

type Edit = Pick<Drawing, 'size' | 'area'> & {quality: number; suffix: string};

export type ImageEditor = ReturnType<typeof useImageEditor>;

/** `onLoad` sets the tool up for an image of that size. */
export function useImageEditor(onLoad: (size: Size) => void) {
  const {start, ...work} = useImageWork(true);
  const [source, setSource] = useState<EditorSource>();
  const [format, setFormat] = useState<OutputFormat>('image/jpeg');

  /** The image held before is gone, whatever becomes of the new one. */
  function pick([file]: File[]) {
    setSource(undefined);
    const type = file?.type ?? '';
    if (!file || !isOutputFormat(type)) return work.refuse(texts.wrongType);
    if (file.size > MAX_IMAGE_SIZE) return work.refuse(texts.tooLarge);
    void start(
      async ({signal}) => {
        const image = await loadImage(file);
        signal.throwIfAborted();
        const size = naturalSize(image);
        setSource({file, image, size});
        setFormat(type);
        onLoad(size);
      },
      (failure) => (hasTooManyPixels(failure) ? texts.tooManyPixels : texts.unreadable),
      false, // the picker stays free while an image is read
    );
  }

  function chooseFormat(next: OutputFormat) {
    setFormat(next);
    work.discard();
  }

  function apply({quality, suffix, ...geometry}: Edit, failureText: string) {
    if (!source) return;
    const drawing = {image: source.image, format, ...geometry};
    void start(
      ({produce}) => produce(drawing, quality, source.file.name, suffix),
      () => failureText,
    );
  }

  return {...work, source, format, pick, chooseFormat, apply};
}
