/** The app's side of `SharedImages`, the plugin through which the phone's shell offers what another app shared. */
import {Capacitor, registerPlugin} from '@capacitor/core';
import {MAX_IMAGE_SIZE, MAX_TOTAL_SIZE} from '../file-sizes.ts';
import {getVokNativePlatform} from './vok-native.ts';

type SharedImageItem = {uri: string; name: string; type: string};

/** The list stays after it was read: the next tool page reads the same images again. */
const sharedImages = registerPlugin<{listImages(): Promise<{items: SharedImageItem[]}>}>('SharedImages');

/** Where the shell serves other apps' content. Nothing else is fetched, least of all the app's own private files. */
const NATIVE_CONTENT_PATH = '/_capacitor_content_/';

/**
 * On an iPhone the shared images are copies among the app's own files, and every file that the app can read has such an
 * address. The shell chooses their folder, but it lies in a container of the app, and not in that one's `Library`, where
 * the settings and the pages' storage are; only the caches there are a place for copies.
 */
const COPY_ON_IPHONE = /^\/_capacitor_file_\/.*\/Containers\/(?:Data|Shared)\/\w+\/[\w-]+\/(?!Library\/(?!Caches\/))/;

export const hasSharedImagesPlugin = () => Capacitor.isPluginAvailable('SharedImages');

/** All the shared images or none. Rejects with INVALID_IMAGE, INPUT_LIMIT or a failure of the phone. */
export async function readSharedImages(signal: AbortSignal) {
  const {items} = await sharedImages.listImages();
  const files: File[] = [];
  let room = MAX_TOTAL_SIZE;
  for (const {uri, name, type} of items) {
    const {ok, body} = await fetch(contentAddress(uri), {signal, cache: 'no-store'});
    if (!ok || !body) throw new Error('INVALID_IMAGE');
    const file = new File(await readAtMost(body, Math.min(MAX_IMAGE_SIZE, room)), name, {type});
    if (file.size === 0) throw new Error('INVALID_IMAGE');
    room -= file.size;
    files.push(file);
  }
  return files;
}

function contentAddress(uri: string) {
  const address = new URL(Capacitor.convertFileSrc(uri));
  // Not by `origin`, which is "null" for every address under a scheme like the one of the iOS shell.
  const isOwn = address.protocol === location.protocol && address.host === location.host;
  const isShared = address.pathname.startsWith(NATIVE_CONTENT_PATH) || isCopyOnIphone(address);
  if (!isOwn || !isShared) throw new Error('INVALID_IMAGE');
  return address;
}

function isCopyOnIphone({pathname}: URL) {
  if (getVokNativePlatform() !== 'ios') return false;
  const path = decodeURIComponent(pathname); // as the shell reads it
  return COPY_ON_IPHONE.test(path) && !path.includes('/../');
}

/** The size is not known beforehand, so reading stops at the chunk that crosses the limit. */
async function readAtMost(body: NonNullable<Response['body']>, limit: number) {
  const reader = body.getReader();
  const chunks: BlobPart[] = [];
  let size = 0;
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    size += next.value.length;
    if (size > limit) {
      await reader.cancel();
      throw new Error('INPUT_LIMIT');
    }
    chunks.push(next.value);
  }
  return chunks;
}
