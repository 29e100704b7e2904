/** The app's pages. Every file in `pages` and every tool's `page.tsx` is a route. */
import type {ComponentType} from 'react';
import {normalizeAppPathname} from '../lib/locales.ts';
import type {PageHead} from '../shell/navigation.tsx';

export type PageModule = {default: ComponentType; head: PageHead};

const files = import.meta.glob<PageModule>(['../pages/*.tsx', '../tools/*/page.tsx']);
const toPath = (file: string) =>
  file === '../pages/home.tsx' ? '/' : file.replace(/^\.\.(\/pages)?/, '').replace(/(\/page)?\.tsx$/, '');
const routes = new Map(
  Object.entries(files).map(([file, load]) => [toPath(file), {load, source: `src${file.slice(2)}`}]),
);
export const routePaths = [...routes].map(([path, {source}]) => ({path, source}));

export function routeOf(pathname: string) {
  const path = normalizeAppPathname(pathname);
  return routes.has(path) ? path : '/404';
}

export const loadPage = (path: string) => routes.get(path)!.load();

const arrived = new Map<string, PageModule>();
let hasLostFiles = false;

/**
 * Gives nothing for a page that this document can't have. A document may never ask again for a file that failed, and
 * pages share files: after one failure a new page might come without its styles, so only those that are here count.
 */
export async function tryLoadPage(path: string) {
  try {
    if (!hasLostFiles) arrived.set(path, await loadPage(path));
  } catch (error) {
    console.error(error);
    hasLostFiles = true;
  }
  return arrived.get(path);
}
