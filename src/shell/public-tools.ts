/** Every tool also has a page on the maker's web service; its address can be passed on. */

import {isVokNativeAvailable, sharePublicToolLink} from '../files/native/vok-native.ts';
import {isAbortError} from '../lib/error-code.ts';
import {websiteBase} from '../lib/website.ts';

const ownPaths = new Map([
  ['one-time-message', '/apps/quorvane'],
  ['optical-transfer', '/apps/quorvane/transfer'],
  ['vok-qr', '/apps/quorvane/vok'],
]);

/** The tools whose web page lies under `/tools/`. Kept apart from the catalogue: the service decides what it has. */
const PUBLIC_TOOL_SLUGS = new Set([
  '2fa-authenticator',
  'base-convert',
  'base64',
  'burn-after-reading',
  'case-convert',
  'cn-convert',
  'color-convert',
  'cron-gen',
  'css-formatter',
  'escape-encode',
  'hash-gen',
  'hex-encode',
  'html-escape',
  'id-card-a4',
  'image-compress',
  'image-crop',
  'image-format',
  'image-privacy',
  'image-resize',
  'image-to-pdf',
  'js-formatter',
  'json-escape',
  'json-formatter',
  'json-to-ts',
  'jwt-decode',
  'markdown-preview',
  'morse-code',
  'password-gen',
  'pdf-merge',
  'pdf-split',
  'pinyin',
  'qr-code',
  'qr-reader',
  'regex-test',
  'relatives',
  'rmb-convert',
  'sql-format',
  'text-clean',
  'text-diff',
  'timestamp',
  'unicode-convert',
  'unit-converter',
  'url-encode',
  'utf8-encode',
  'uuid-gen',
  'word-counter',
  'xml-json',
]);

/** A tool's web address, or null where it has none. */
export function getPublicToolUrl(slug: string) {
  const path = ownPaths.get(slug) ?? (PUBLIC_TOOL_SLUGS.has(slug) ? `/tools/${slug}` : undefined);
  return path ? websiteBase() + path : null;
}

export type PublicToolShareResult = 'requested' | 'copied' | 'cancelled';

/** Hands a tool's address to the phone's share sheet, else to the system's, else to `copy`. */
export async function sharePublicTool(
  slug: string,
  copy: (url: string) => Promise<void>,
): Promise<PublicToolShareResult> {
  const url = getPublicToolUrl(slug);
  if (!url) throw new Error('UNKNOWN_PUBLIC_TOOL');
  try {
    if (isVokNativeAvailable()) {
      await sharePublicToolLink(url);
      return 'requested';
    }
    if (navigator.share && (!navigator.canShare || navigator.canShare({url}))) {
      await navigator.share({url});
      return 'requested';
    }
    await copy(url);
    return 'copied';
  } catch (error) {
    if (isAbortError(error)) return 'cancelled';
    throw error;
  }
}
