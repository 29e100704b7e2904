/**
 * Turns a finished canvas into a tool's result. Runs may overlap: each takes a token from `clearOutput`, and only the
 * run with the latest token leaves a result.
 */
import {useEffect, useState} from 'react';
import {fileBaseName, withoutExtension} from './file-names.ts';
import type {FileOutput} from './file-output.ts';
import {encodeCanvas, isOutputFormat, type OutputFormat, outputFormats, releaseCanvas} from './output-formats.ts';

/** `url` shows the image; it is empty where the hook was made without addresses. */
export type ImageOutput = FileOutput & {url: string; formatLabel: string};

export function useImageOutput(withUrl: boolean) {
  const [output, setOutput] = useState<ImageOutput>();
  const [processing, setProcessing] = useState(false);
  const [latest] = useState(() => new LatestRun());
  useEffect(() => () => void latest.replace(), [latest]);

  const isCurrent = (token: number) => token === latest.token;

  /** Drops the result and any run in flight. Pass true when a new run starts. */
  const clearOutput = (isProcessing = false) => {
    setOutput(undefined);
    setProcessing(isProcessing);
    return latest.replace();
  };

  /** Uses the canvas up. Rejects with EXPORT_FAILED, but never for a run that was overtaken. */
  const encodeOutput = async (
    token: number,
    canvas: HTMLCanvasElement,
    type: OutputFormat,
    quality: number,
    sourceName: string,
    suffix?: string,
  ) => {
    const blob = await encodeCanvas(canvas, type, quality).catch(() => null);
    releaseCanvas(canvas);
    if (!isCurrent(token)) return;
    // A browser that can't write the type asked for writes PNG, so name and label follow the blob.
    if (!blob?.size || !isOutputFormat(blob.type)) throw new Error('EXPORT_FAILED');
    if (withUrl) latest.url = URL.createObjectURL(blob);
    const filename = nameImage(sourceName, blob.type, suffix);
    setOutput({blob, filename, url: latest.url, formatLabel: outputFormats[blob.type].label});
  };

  const finish = (token: number) => {
    if (isCurrent(token)) setProcessing(false);
  };

  return {output, processing, clearOutput, isCurrent, encodeOutput, finish};
}

class LatestRun {
  token = 0;
  url = '';

  replace() {
    if (this.url) URL.revokeObjectURL(this.url);
    this.url = '';
    return ++this.token;
  }
}

/** Without a suffix only the format changes: the name stays as it is, and JPEG is spelled out. */
function nameImage(sourceName: string, type: OutputFormat, suffix?: string) {
  const {extension} = outputFormats[type];
  if (suffix === undefined) return `${withoutExtension(sourceName)}.${type === 'image/jpeg' ? 'jpeg' : extension}`;
  const tail = `${suffix}.${extension}`;
  return fileBaseName(sourceName, tail) + tail;
}
