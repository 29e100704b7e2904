/** Moves a file to the phone's shell, piece by piece, so that no more than one piece is ever held in memory. */
import {Capacitor} from '@capacitor/core';
import {base64OfDataUrl} from '../../lib/base64.ts';
import {downloadFileName} from '../file-names.ts';
import type {OutputFileResult} from '../file-output.ts';
import {MAX_TOTAL_SIZE} from '../file-sizes.ts';
import {canHandOverFiles, getVokNativePlatform, vokNative} from './vok-native.ts';

const PIECE_SIZE = 512 * 1024;
const MAX_IOS_NAME_BYTES = 120;

export const isHandOverSize = ({size}: Blob) => size > 0 && size <= MAX_TOTAL_SIZE;

/** Lets the phone save the file or show its share sheet. Answers "browser", and does nothing, off a phone. */
export async function shareNativeFile(
  blob: Blob,
  filename: string,
  destination?: 'save',
): Promise<OutputFileResult | 'browser'> {
  const platform = getVokNativePlatform();
  if (!platform) return 'browser';
  if (!canHandOverFiles()) throw new Error('SHARE_UNAVAILABLE');
  if (!isHandOverSize(blob)) throw new Error('FILE_TOO_LARGE');
  const file =
    platform === 'ios' ? {filename: downloadFileName(filename, MAX_IOS_NAME_BYTES)} : describe(blob, filename);
  return withSession(blob, file, async (sessionId) => {
    const {completed} = await vokNative.finishFileShare({sessionId, ...(destination && {destination})});
    return completed ? 'requested' : 'cancelled';
  });
}

/** Lets Android decode a HEIF image, and loads the copy that it makes. */
export const loadNativeHeif = <Image>(blob: Blob, load: (address: string) => Promise<Image>) =>
  withSession(blob, describe(blob, 'input.heif'), async (sessionId) => {
    const {uri} = await vokNative.decodeHeifImage({sessionId});
    const image = await load(Capacitor.convertFileSrc(uri));
    await discard(sessionId);
    return image;
  });

/** Android goes by the media type, iOS by the name's extension. */
const describe = ({type}: Blob, filename: string) => ({filename, ...(type && {mimeType: type})});

/** Whatever fails after the session was opened, the phone is told once to discard it. */
async function withSession<Result>(
  blob: Blob,
  file: {filename: string; mimeType?: string},
  use: (sessionId: string) => Promise<Result>,
) {
  const {sessionId} = await vokNative.beginFileShare({...file, size: blob.size});
  try {
    for (let offset = 0; offset < blob.size; offset += PIECE_SIZE) {
      const data = await readBase64(blob.slice(offset, offset + PIECE_SIZE));
      await vokNative.appendFileShareChunk({sessionId, data});
    }
    return await use(sessionId);
  } catch (error) {
    await discard(sessionId);
    throw error;
  }
}

const discard = (sessionId: string) => vokNative.cancelFileShare({sessionId}).catch(() => {});

const readBase64 = (piece: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(base64OfDataUrl(reader.result as string));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(piece);
  });
