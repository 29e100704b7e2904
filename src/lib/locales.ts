/**
 * The ten languages of the app, and the layout of a language's pages.
 *
 * Each language is a complete build under its own path, `/<slug>/`. Inside a build, links are written as routes
 * ("/tools/base64"); the functions here turn page addresses into routes and routes into folder addresses.
 */

export type LocaleEntry = {slug: string; tag: string; name: string};

/** In the order of the language switch. The start page, `public/index.html`, repeats the slugs. */
export const locales: readonly LocaleEntry[] = [
  {slug: 'zh', tag: 'zh-Hans', name: '简体中文'},
  {slug: 'en', tag: 'en', name: 'English'},
  {slug: 'zh-hant', tag: 'zh-Hant', name: '繁體中文'},
  {slug: 'ja', tag: 'ja', name: '日本語'},
  {slug: 'ko', tag: 'ko', name: '한국어'},
  {slug: 'de', tag: 'de', name: 'Deutsch'},
  {slug: 'fr', tag: 'fr', name: 'Français'},
  {slug: 'es', tag: 'es-ES', name: 'Español'},
  {slug: 'it', tag: 'it', name: 'Italiano'},
  {slug: 'pt', tag: 'pt-PT', name: 'Português'},
];

const localeSlugs = new Set(locales.map(({slug}) => slug));

export const isLocaleSlug = (slug: string) => localeSlugs.has(slug);

/** Those that the site has: a build may be made of a few languages only. */
const builtSlugs = import.meta.env?.APP_LOCALES?.split(',');
export const builtLocales = locales.filter(({slug}) => !builtSlugs || builtSlugs.includes(slug));

/** The language this build is made for. */
export const buildLocale = import.meta.env?.APP_LOCALE || 'en';

/** Its language tag: the pages' `lang`, and the language in which dates are written. */
export const buildTag = locales.find(({slug}) => slug === buildLocale)!.tag;

/** The first segment of an address path when it is a locale, as in "/de/tools/". */
export function localeOf(pathname: string) {
  const first = pathname.split('/')[1] ?? '';
  return isLocaleSlug(first) ? first : '';
}

/** Reduces the path of any page address to its route: "/de/tools/index.html" becomes "/tools". */
export function normalizeAppPathname(pathname: string) {
  const locale = localeOf(pathname);
  let path = locale ? pathname.slice(locale.length + 1) : pathname;
  path = path.replace(/\/index\.html$/, '').replace(/\.html$/, '');
  if (path.length > 1 && path.endsWith('/')) path = path.slice(0, -1);
  return path || '/';
}

const settingsRoutes = ['/settings', '/privacy', '/about', '/terms'];

/** The tab that a path belongs to, or null where no tab is current. */
export function getActiveNavigationPath(pathname: string) {
  const path = normalizeAppPathname(pathname);
  const within = (route: string) => path === route || path.startsWith(`${route}/`);
  if (path === '/') return '/';
  if (within('/tools')) return '/tools';
  if (within('/favorites')) return '/favorites';
  return settingsRoutes.some(within) ? '/settings' : null;
}

/** Pages are folders, so their addresses end in "/", which stands before a query or fragment. */
export function withSlash(href: string) {
  const [, path = '', rest = ''] = /^([^?#]*)(.*)$/s.exec(href) ?? [];
  return (path.endsWith('/') ? path : `${path}/`) + rest;
}

/** A page's address by the name of its file. The phone's shell loads a page whole by no other. */
export const pageFile = ({pathname, search, hash}: URL) => pathname.replace(/\/$/, '/index.html') + search + hash;
