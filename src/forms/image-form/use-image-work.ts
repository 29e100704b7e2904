/** Decoding and encoding for a form with one result and one error line: only the latest work may change either. */

import {useState} from 'react';
import {useImageOutput} from '../../files/use-image-output.ts';
import {releaseCanvas} from '../../lib/canvas.ts';
import {type Drawing, drawImage} from './picture.ts';

export const DEFAULT_QUALITY = 0.92;

/** What a piece of work is given. After every wait it looks at the signal before it changes anything. */
export type Work = {
  signal: AbortSignal;
  /** Draws and encodes the form's result, named after the source. */
  produce: (drawing: Drawing, quality: number, sourceName: string, suffix?: string) => Promise<void>;
};

export function useImageWork(withUrl: boolean) {
  const {output, processing, clearOutput, isCurrent, encodeOutput, finish} = useImageOutput(withUrl);
  const [error, setError] = useState('');

  /** Overtakes whatever ran before. While `isProcessing` work runs, the form counts as busy. */
  async function start(
    task: (work: Work) => Promise<void>,
    explain: (failure: unknown) => string,
    isProcessing = true,
  ) {
    const signal = clearOutput(isProcessing);
    setError('');
    const produce: Work['produce'] = (drawing, quality, sourceName, suffix) =>
      encodeOutput(signal, drawOnNewCanvas(drawing), drawing.format, quality, sourceName, suffix);
    try {
      await task({signal, produce});
    } catch (failure) {
      if (isCurrent(signal)) setError(explain(failure));
    } finally {
      finish(signal);
    }
  }

  /** For any change of a setting: the result no longer belongs to what the screen shows. */
  const discard = () => void clearOutput();

  const refuse = (message: string) => {
    discard();
    setError(message);
  };

  return {output, processing, error, start, discard, refuse};
}

function drawOnNewCanvas(drawing: Drawing) {
  const canvas = document.createElement('canvas');
  try {
    drawImage(canvas, drawing);
    return canvas;
  } catch (failure) {
    releaseCanvas(canvas);
    throw failure;
  }
}
