/** From a picked file to its preview and the text of its QR code. */
import {useState} from 'react';
import libraryTexts from '#texts/lib';
import texts from '#texts/tools/qr-reader';
import {MAX_IMAGE_SIZE} from '../../files/file-sizes.ts';
import {hasTooManyPixels, isRasterImage, loadImage} from '../../files/load-image.ts';
import {naturalSize, type Size} from '../../lib/canvas.ts';
import {errorCode} from '../../lib/error-code.ts';
import {objectUrlUntil} from '../../lib/object-url.ts';
import {findQrText} from '../../lib/qr/still-picture.ts';
import {useLatestRun} from '../../ui/use-latest-run.ts';

export type Preview = Size & {file: File; address: string};

type Reading = {preview?: Preview; decodedText: string; error: string; status: string; busy: boolean};

const IDLE: Reading = {decodedText: '', error: '', status: '', busy: false};

function refusalOf(file: File) {
  if (!isRasterImage(file)) return texts.errors.notAnImage;
  return file.size > MAX_IMAGE_SIZE ? texts.errors.fileTooLarge : '';
}

function wordFailure(failure: unknown) {
  if (hasTooManyPixels(failure)) return texts.errors.tooManyPixels;
  return errorCode(failure) === 'READER_FAILED' ? libraryTexts.library.failed : texts.errors.unreadable;
}

export function useQrReading() {
  const [reading, setReading] = useState(IDLE);
  const startRun = useLatestRun();
  const update = (change: Partial<Reading>) => setReading((current) => ({...current, ...change}));

  async function loadAndShow(file: File, signal: AbortSignal) {
    const image = await loadImage(file);
    const address = objectUrlUntil(signal, file);
    update({preview: {file, address, ...naturalSize(image)}});
    return image;
  }

  async function read(file: File) {
    const signal = startRun();
    const error = refusalOf(file);
    setReading({...IDLE, error, busy: !error});
    if (error) return;
    try {
      const decodedText = await findQrText(loadAndShow(file, signal), signal);
      update({...(decodedText ? {decodedText, status: texts.decoded} : {error: texts.errors.noCode}), busy: false});
    } catch (failure) {
      if (signal.aborted) return;
      update({error: wordFailure(failure), busy: false});
    }
  }

  async function copy() {
    try {
      await navigator.clipboard.writeText(reading.decodedText);
      update({status: texts.copied});
    } catch {
      update({error: texts.copyFailed});
    }
  }

  return {...reading, read, copy};
}
