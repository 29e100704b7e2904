/**
 * Turns a finished canvas into a tool's result. Runs may overlap: each takes its signal from `clearOutput`, and
 * only the latest one leaves a result.
 */

import {useState} from 'react';
import {encodeCanvas, releaseCanvas} from '../lib/canvas.ts';
import {objectUrlUntil} from '../lib/object-url.ts';
import {useLatestRun} from '../ui/use-latest-run.ts';
import {fileBaseName, withoutExtension} from './file-names.ts';
import type {FileOutput} from './file-output.ts';
import {isOutputFormat, type OutputFormat, outputFormats} from './output-formats.ts';

/** `url` shows the image; it is empty where the hook was made without addresses. */
export type ImageOutput = FileOutput & {url: string; formatLabel: string};

export function useImageOutput(withUrl: boolean) {
  const [output, setOutput] = useState<ImageOutput>();
  const [processing, setProcessing] = useState(false);
  const startRun = useLatestRun();

  /** Drops the result and any run in flight. Pass true when a new run starts. */
  const clearOutput = (isProcessing = false) => {
    setOutput(undefined);
    setProcessing(isProcessing);
    return startRun();
  };

  /** Uses the canvas up. Rejects with EXPORT_FAILED, but never for a run that was overtaken. */
  const encodeOutput = async (
    signal: AbortSignal,
    canvas: HTMLCanvasElement,
    type: OutputFormat,
    quality: number,
    sourceName: string,
    suffix?: string,
  ) => {
    const blob = await encodeCanvas(canvas, type, quality).catch(() => null);
    releaseCanvas(canvas);
    if (!isCurrent(signal)) return;
    // A browser that can't write the type asked for writes PNG, so name and label follow the blob.
    if (!blob || !isOutputFormat(blob.type)) throw new Error('EXPORT_FAILED');
    const url = withUrl ? objectUrlUntil(signal, blob) : '';
    const filename = nameImage(sourceName, blob.type, suffix);
    setOutput({blob, filename, url, formatLabel: outputFormats[blob.type].label});
  };

  const finish = (signal: AbortSignal) => {
    if (isCurrent(signal)) setProcessing(false);
  };

  return {output, processing, clearOutput, isCurrent, encodeOutput, finish};
}

const isCurrent = (signal: AbortSignal) => !signal.aborted;

/** Without a suffix only the format changes: the name stays as it is, and JPEG is spelled out. */
function nameImage(sourceName: string, type: OutputFormat, suffix?: string) {
  const {extension} = outputFormats[type];
  if (suffix === undefined) return `${withoutExtension(sourceName)}.${type === 'image/jpeg' ? 'jpeg' : extension}`;
  const tail = `${suffix}.${extension}`;
  return fileBaseName(sourceName, tail) + tail;
}
