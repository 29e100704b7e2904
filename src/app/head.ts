/** The document's head: the same fixed list on every page, and the parts that change with the page. */
import shell from '#texts/shell';
import {buildLocale, buildTag} from '../lib/locales.ts';
import type {PageHead} from '../shell/navigation.tsx';

const BRAND = 'Quorvane';
const THEME_COLOR = '#050506';

/** The scheme under which the phone's shell serves the app's own files. */
const SHELL = 'capacitor:';

/** Nothing is loaded from or sent to any other host, and no text is run as code. */
const contentPolicy = [
  `default-src 'self' ${SHELL}`,
  `script-src 'self' 'unsafe-inline'`,
  `style-src 'self' 'unsafe-inline'`,
  `img-src 'self' ${SHELL} data: blob:`,
  `font-src 'self' data:`,
  `connect-src 'self' ${SHELL} data: blob:`,
  `media-src 'self' data: blob:`,
  `worker-src 'self' blob:`,
  `object-src 'none'`,
  `frame-src 'none'`,
  `base-uri 'none'`,
  `form-action 'none'`,
].join('; ');

const titleOf = ({title}: PageHead) => (title ? `${title} · ${BRAND}` : BRAND);

/** The meta elements that a page may change, by name; undefined where the page has none. */
const metaOf = ({description = shell.description, keywords, robots}: PageHead) => ({
  description,
  keywords: keywords?.join(','),
  robots,
});

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.codePointAt(0)};`);

export function headHtml(head: PageHead) {
  const meta = (name: string, content?: string) =>
    content ? `<meta name="${name}" content="${escapeHtml(content)}">` : '';
  const {description, keywords, robots} = metaOf(head);
  // The policy binds only what follows it.
  return `<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${contentPolicy}">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
${meta('robots', robots)}<meta name="theme-color" content="${THEME_COLOR}">
<title>${escapeHtml(titleOf(head))}</title>
${meta('description', description)}
<link rel="manifest" href="/${buildLocale}/manifest.webmanifest">
${meta('keywords', keywords)}<link rel="icon" href="/icon-192.png">
<link rel="apple-touch-icon" href="/icon-192.png">`;
}

/** Brings the document's head up to the page that is shown now. */
export function applyHead(head: PageHead) {
  document.title = titleOf(head);
  for (const [name, content] of Object.entries(metaOf(head))) {
    const meta = document.querySelector<HTMLMetaElement>(`meta[name="${name}"]`);
    if (!content) meta?.remove();
    else if (meta) meta.content = content;
    else document.head.append(Object.assign(document.createElement('meta'), {name, content}));
  }
}

export const webManifest = JSON.stringify({
  name: BRAND,
  short_name: BRAND,
  description: shell.description,
  lang: buildTag,
  start_url: `/${buildLocale}/`,
  scope: '/',
  display: 'standalone',
  theme_color: THEME_COLOR,
  background_color: THEME_COLOR,
  icons: [{src: '/icon-192.png', sizes: '192x192', type: 'image/png'}],
});
