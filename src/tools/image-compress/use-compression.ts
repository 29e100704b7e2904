/** Runs the compression for the current request. What was made for an earlier request is never handed out. */

import texts from '#texts/tools/image-compress';
import {fileBaseName} from '../../files/file-names.ts';
import {type OutputFormat, outputFormats} from '../../files/output-formats.ts';
import {errorCode} from '../../lib/error-code.ts';
import {objectUrlUntil} from '../../lib/object-url.ts';
import {usePausedWork} from '../../ui/use-paused-work.ts';
import {
  type CompressionResult,
  type CompressionSettings,
  type CompressionSource,
  compressImage,
} from './compress-image.ts';

export type CompressionRequest = {source: CompressionSource; settings: CompressionSettings};
export type CompressedImage = CompressionResult & {url: string; filename: string; formatLabel: string};

type Outcome = {result: CompressedImage; failure?: never} | {result?: never; failure: string};

/** Requests are told apart by identity. There is no outcome while the run is under way. */
export const useCompression = (request?: CompressionRequest) => usePausedWork(request, compress);

/** The result's address lives until the signal fires. */
async function compress({source, settings}: CompressionRequest, signal: AbortSignal): Promise<Outcome> {
  try {
    const result = await compressImage(source, settings, signal);
    const url = objectUrlUntil(signal, result.blob);
    const {extension, label} = outputFormats[result.blob.type as OutputFormat];
    const suffix = `-compressed.${extension}`;
    return {result: {...result, url, filename: fileBaseName(source.file.name, suffix) + suffix, formatLabel: label}};
  } catch (failure) {
    const code = errorCode(failure);
    if (code === 'UNSUPPORTED_FORMAT') return {failure: texts.unsupported};
    return {failure: code === 'TARGET_UNREACHABLE' ? texts.unreachable : texts.failed};
  }
}
