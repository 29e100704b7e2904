/** The ways out of the app: a download or the system's share sheet in a browser, the shell's own on a phone. */
import {isAbortError} from '../lib/error-code.ts';
import {downloadFileName} from './file-names.ts';
import type {OutputFileResult} from './file-output.ts';
import {isHandOverSize, shareNativeFile} from './native/hand-over.ts';
import {canHandOverFiles, isVokNativeAvailable} from './native/vok-native.ts';

/**
 * In a browser the result is 'requested' once the link is clicked, since the page isn't told
 * whether the file was written. In the shell every failure, also the SHARE_UNAVAILABLE of
 * `handOver`, comes out as FILE_SAVE_FAILED with the first error as its cause.
 */
export async function saveOutputFile(blob: Blob, filename: string): Promise<OutputFileResult> {
  const name = downloadFileName(filename);
  if (!isVokNativeAvailable()) {
    download(blob, name);
    return 'requested';
  }
  try {
    // Without `await` here a rejection would pass the `catch` by and reach the caller unwrapped.
    return await handOver(blob, name, 'save');
  } catch (cause) {
    throw new Error('FILE_SAVE_FAILED', {cause});
  }
}

export async function shareOutputFile(blob: Blob, filename: string): Promise<OutputFileResult> {
  if (isVokNativeAvailable()) return handOver(blob, downloadFileName(filename));
  const data = shareData(blob, filename);
  if (!data) throw new Error('SHARE_UNAVAILABLE');
  try {
    await navigator.share(data);
    return 'requested';
  } catch (error) {
    // Closing the share sheet rejects with an AbortError, which is a choice and not a failure.
    if (isAbortError(error)) return 'cancelled';
    throw error;
  }
}

/** Can be asked before there is a result, on a phone even before its kind is known. */
export function canShareOutputFile(blob?: Blob, filename?: string) {
  // Without a blob only the shell's ability counts; with one, its size must fit too.
  if (isVokNativeAvailable()) return canHandOverFiles() && (!blob || isHandOverSize(blob));
  return shareData(blob, filename) !== undefined;
}

async function handOver(blob: Blob, name: string, destination?: 'save') {
  const result = await shareNativeFile(blob, name, destination);
  if (result === 'browser') throw new Error('SHARE_UNAVAILABLE');
  return result;
}

function shareData(blob?: Blob, filename?: string): ShareData | undefined {
  if (!blob || !filename || !navigator.share || !navigator.canShare) return;
  // The blob's type is passed on because a `File` made without one has an empty type, and
  // `canShare` judges by it.
  const data = {files: [new File([blob], downloadFileName(filename), {type: blob.type})]};
  try {
    return navigator.canShare(data) ? data : undefined;
  } catch {
    return;
  }
}

function download(blob: Blob, name: string) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(blob);
  link.download = name;
  document.body.append(link);
  try {
    link.click();
  } finally {
    link.remove();
    // The click only starts the download, so the address must outlive it for a moment.
    setTimeout(() => URL.revokeObjectURL(link.href), 1000);
  }
}
