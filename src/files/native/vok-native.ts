/**
 * The app's side of `VokNative`, the plugin of the phone's shell.
 * In a plain browser the shell answers "web" and nothing here may be called but the queries.
 */
import {Capacitor, registerPlugin} from '@capacitor/core';

type VokNativePlugin = {
  shareLink(link: {url: string; kind?: 'tool'; title?: string}): Promise<void>;
};

const plugin = registerPlugin<VokNativePlugin>('VokNative');

export type PhonePlatform = 'ios' | 'android';

export function getVokNativePlatform(): PhonePlatform | undefined {
  const platform = Capacitor.getPlatform();
  return platform === 'ios' || platform === 'android' ? platform : undefined;
}

export const isVokNativeAvailable = () => getVokNativePlatform() !== undefined;

/** Opens the phone's share sheet for a tool's web address, under the page's title. */
export async function sharePublicToolLink(url: string) {
  const title = globalThis.document?.title.trim();
  await plugin.shareLink({url, kind: 'tool', ...(title && {title})});
}
